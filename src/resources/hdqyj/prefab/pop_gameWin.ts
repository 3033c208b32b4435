import { popup } from '../../../hdqyj/kit/popup.ts';
import { pop_gameWin } from '../../../hdqyj/prefab/pop_gameWin.ts';

export default popup(pop_gameWin, '过关啦', '小美人鱼吃得真饱！', 'kaixin', { next: '下一关' }, { home: '首页' });
