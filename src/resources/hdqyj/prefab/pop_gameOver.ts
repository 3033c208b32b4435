import { popup } from '../../../hdqyj/kit/popup.ts';
import { pop_gameOver } from '../../../hdqyj/prefab/pop_gameOver.ts';

export default popup(pop_gameOver, '差一点点', '换个办法再试试？', 'ku', { again: '重来' }, { home: '首页' });
