import { popup } from '../../../hdqyj/kit/popup.ts';
import { pop_allPass } from '../../../hdqyj/prefab/pop_allPass.ts';

export default popup(pop_allPass, '全部通关', '这片海已经被你游遍了！', 'kaixin', { home: '首页' });
