import { prefab } from '../../../../engine/scene-data.ts';

export default prefab({ name: 'cracks', look: 'own/cave-cracked' });
