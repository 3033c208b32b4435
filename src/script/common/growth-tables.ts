import type { DisplayLevel } from './levels.ts';

export interface StudentInfo {
  /** Ids above 100 are students that players earn with a video ad. */
  studentId: number;
  kindName: string;
  name: string;
  name2: string;
  lv: DisplayLevel;
  img: string;
}

interface Rank {
  title: string;
  lv: DisplayLevel;
  iq: string;
  quips: string[];
}

const RANKS: Rank[] = [
  {
    title: '小宝宝',
    lv: 0,
    iq: '80',
    quips: [
      '哇——我会数到三了！',
      '智商80，奶瓶里还剩20。',
      '别问我，我还在长牙呢。',
      '妈妈说，尿床不算答错。',
      '这题太难了，先睡一觉。',
    ],
  },
  {
    title: '小鬼头',
    lv: 3,
    iq: '100',
    quips: [
      '智商100，满分！……是满分吧？',
      '作业是狗吃的，狗是我借的。',
      '我藏的零食，连我自己都找不到。',
      '老师夸我脑子活，老往窗外跑。',
    ],
  },
  {
    title: '呆萌小弟弟',
    lv: 18,
    iq: '120',
    quips: ['智商120，有一半用来发呆。', '我不是呆，我是在省电。', '鞋穿反了？是脚放反了。', '我数羊，羊先睡着了。'],
  },
  {
    title: '开窍小学生',
    lv: 43,
    iq: '150',
    quips: [
      '智商150，开窍了，还有点漏风。',
      '乘法口诀我都会，顺序随缘。',
      '我举手不是会答，是想上厕所。',
      '红领巾会系了，鞋带再等等。',
    ],
  },
  {
    title: '机灵初中生',
    lv: 73,
    iq: '180',
    quips: ['智商180，身高正在努力追赶。', '我妈查我手机，我先查我妈。', '不会就选C，C说它压力很大。'],
  },
  {
    title: '勤奋高中生',
    lv: 103,
    iq: '200',
    quips: [
      '智商200，昨晚睡了20分钟。',
      '我的黑眼圈，比笔芯还浓。',
      '别人数羊睡觉，我数错题。',
      '卷子做完一张，又长出来两张。',
    ],
  },
  {
    title: '刻苦大专生',
    lv: 133,
    iq: '500',
    quips: [
      '智商500，饭卡里只剩5块。',
      '一技在手，全楼的灯泡跟我走。',
      '我不挑食，食堂也不挑我。',
      '实训课上，机器都喊我师傅。',
    ],
  },
  {
    title: '自由本科生',
    lv: 163,
    iq: '600',
    quips: [
      '智商600，起床全靠室友。',
      '早上八点的课，是对人类的考验。',
      '自由，就是没人喊我去图书馆。',
      '论文写了三天，题目我很满意。',
    ],
  },
  {
    title: '机智硕士生',
    lv: 193,
    iq: '800',
    quips: [
      '智商800，头发还剩80。',
      '导师说快了，这话说了两年。',
      '我的参考文献，比我的朋友还多。',
      '别问毕业，问就是在改。',
    ],
  },
  {
    title: '聪慧博士生',
    lv: 223,
    iq: '1000',
    quips: ['智商1000，相亲对象是论文。', '我研究的东西，只有我看得懂。', '其实……我也快看不懂了。'],
  },
  {
    title: '睿智博士后',
    lv: 253,
    iq: '2000',
    quips: [
      '智商2000，工位两平米。',
      '博士后面，原来还有博士后。',
      '实验又失败了，不过味道不错。',
      '我家的猫，已经会改错别字了。',
    ],
  },
  {
    title: '博学导师',
    lv: 283,
    iq: '4000',
    quips: ['智商4000，记不住学生的名字。', '这题很简单，留作课后习题。', '我只讲两句，大家带晚饭了吗？'],
  },
  {
    title: '佛系主任',
    lv: 313,
    iq: '6000',
    quips: [
      '智商6000，心如止水，水泡枸杞。',
      '答对是缘分，答错是修行。',
      '会可以不开，茶不能不泡。',
      '万事不急，除了食堂快关门。',
    ],
  },
  {
    title: '入门级教授',
    lv: 343,
    iq: '8000',
    quips: ['智商8000，入门入了三十年。', '黑板写满了，咱们接着写墙上。', '这公式是我发明的，容我查查。'],
  },
  {
    title: '超高级教授',
    lv: 373,
    iq: '10000+',
    quips: ['智商一万，零头借你用一辈子。', '我上课从不点名，我点将。', '昨晚梦见一道题，今早得了奖。'],
  },
  {
    title: '经纶院士',
    lv: 413,
    iq: '20000',
    quips: ['智商两万，还在交智商税。', '满腹经纶，所以吃不下早饭。', '我打个喷嚏，都有同行来评审。'],
  },
  {
    title: '无双科学家',
    lv: 453,
    iq: '30000',
    quips: ['智商三万，袜子永远凑不成双。', '苹果想砸我，得提前预约。', '我和宇宙很熟，它欠我个答案。'],
  },
  {
    title: '奇谋榜首',
    lv: 493,
    iq: '50000',
    quips: ['智商五万，早算到你会点开这句。', '我下棋只走一步，对手就回家了。', '锦囊三个，一个装计，两个装糖。'],
  },
  {
    title: '脑力超人',
    lv: 533,
    iq: '60000',
    quips: ['智商六万，发脑电波不用流量。', '我用意念答题，手用来嗑瓜子。', '披风归披风，秋裤还是要穿的。'],
  },
  {
    title: '宇宙首脑',
    lv: 573,
    iq: '80000',
    quips: ['智商八万，外星人排队找我补课。', '我一思考，黑洞就往后退两步。', '全宇宙都会了？那我再出一题！'],
  },
];

export const growthLineTitle = RANKS.map(({ title }) => title);
export const growthLineLv: readonly DisplayLevel[] = RANKS.map(({ lv }) => lv);
export const growthLineTitleArr = RANKS.map(({ quips }) => quips);

/** Lines that announce a new title. */
export const upgradeSuccessWord = RANKS.map(({ title, iq }) => `我是${title}！智商${iq}！`);

const SCHOOLS: [title: string, lv: DisplayLevel][] = [
  ['幼儿园', 0],
  ['学前班', 8],
  ['阳光小学', 25],
  ['活力初中', 53],
  ['青春高中', 83],
  ['专科学校', 113],
  ['高等学院', 143],
  ['资深学府', 173],
  ['基础研究院', 203],
  ['高等研究所', 233],
  ['大师讲堂', 263],
  ['名师研修班', 293],
  ['奥秘学会', 323],
  ['研究中心', 353],
  ['学术中心', 383],
  ['工程院', 423],
  ['科学院', 463],
  ['超能基地', 503],
  ['宇宙联盟', 543],
  ['平行宇宙班', 583],
];

export const growthLineRoomTitle = SCHOOLS.map(([title]) => title);
export const growthLineRoomLv: readonly DisplayLevel[] = SCHOOLS.map(([, lv]) => lv);

const KINDS: Record<string, string> = { a: '人才辈出', b: '风华绝代', c: '一世英名', d: '存世经典' };

type Row = [studentId: number, lv: DisplayLevel, img: string, name: string, name2: string];

const student = ([studentId, lv, img, name, name2]: Row): StudentInfo => ({
  studentId,
  kindName: KINDS[img[0]],
  name,
  name2,
  lv,
  img,
});

/** Students that players can recruit after solving a level (second column). */
export const growthLineStudentInfo = (
  [
    [1, 13, 'a-6', '司马小光', '砸缸冠军'],
    [2, 33, 'a-2', '曹小冲', '称象专家'],
    [3, 63, 'c-1', '张小飞', '嗓门担当'],
    [4, 93, 'b-1', '嫦小娥', '养兔大户'],
    [5, 123, 'b-7', '杨小环', '荔枝自由'],
    [6, 153, 'a-3', '祖小冲', '圆周卷王'],
    [7, 183, 'a-10', '华小佗', '扎针不哭'],
    [8, 213, 'b-4', '花小兰', '替父打卡'],
    [9, 243, 'c-2', '关小羽', '单刀赴考'],
    [10, 273, 'b-6', '王小昭', '落雁警告'],
    [11, 303, 'a-4', '鲁小班', '拆家能手'],
    [12, 333, 'b-8', '李小照', '划船迷路'],
    [13, 363, 'b-2', '貂小蝉', '月亮躲她'],
    [14, 393, 'a-9', '张小衡', '地动先知'],
    [15, 433, 'a-5', '蔡小伦', '费纸大王'],
    [16, 473, 'd-1', '猪小戒', '食堂之光'],
    [17, 513, 'c-5', '项小羽', '砸锅上瘾'],
    [18, 553, 'd-4', '林小玉', '扫花委员'],
    [19, 593, 'd-7', '孙小空', '筋斗上学'],
  ] satisfies Row[]
).map(student);

/** Students that players earn with a video ad. */
export const growthLineVidoeStudentInfo = (
  [
    [101, 4, 'b-5', '西小施', '皱眉也美'],
    [102, 23, 'a-1', '孔小融', '让梨标兵'],
    [103, 68, 'c-3', '赵小云', '七进七出'],
    [104, 128, 'b-3', '武小则', '校长候选'],
    [105, 184, 'a-8', '李小白', '见月就诗'],
    [106, 237, 'a-7', '匡小衡', '凿墙借光'],
    [107, 286, 'd-2', '白小贞', '断桥偶遇'],
    [108, 337, 'c-4', '诸葛小亮', '借箭不还'],
    [109, 383, 'd-5', '哪小吒', '踩轮上学'],
    [110, 437, 'c-6', '岳小飞', '背上有字'],
    [111, 484, 'd-3', '武小松', '打虎在行'],
    [112, 536, 'd-6', '唐小僧', '念到头疼'],
  ] satisfies Row[]
).map(student);
