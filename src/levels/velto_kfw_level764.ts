import { thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const star = Array.from({ length: 11 }, (_, i) => {
  const [angle, far] = [Math.PI / 2 + (i * Math.PI) / 5, i % 2 ? 78 : 200];
  return [far * Math.cos(angle), far * Math.sin(angle)] as const;
});

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '画一颗五角星。',
    hint: '五个点，连起来。',
    answer: '沿着五个点，一笔画出五角星。',
    praise: '这颗星，今晚归你罩着。',
  },
  {
    scene: star
      .filter((_, i) => i % 2 === 0)
      .slice(1)
      .map((at, i) => thing(`dot${i}`, at, { draw: 'circle', fill: YELLOW }, 34)),
    ways: [star],
    done: [trace('star', star.slice(1), { fill: YELLOW })],
  },
);
