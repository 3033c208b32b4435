import { drag, offsetFrom, type Proofs, pull, rub, spread, tap, wait, whileHolding } from '../moves.ts';

export default {
  821: { wrong: [drag('orange', 'red'), tap('blue')], right: [drag('yellow', 'blue')] },
  822: { wrong: [tap('item3')], right: [drag('item3', { x: 610, y: 270 }), tap('bagLabel')] },
  823: { wrong: [tap('item1')], right: [rub('point', 30, 90)] },
  824: { wrong: [drag('iceCream', offsetFrom('customer', 30, 0))], right: [drag('iceCream', 'hand')] },
  825: {
    wrong: [tap('hoop'), wait(1), tap('goose1', 'goose1'), wait(0.6), tap('closeBtn')],
    right: [drag('goose2', 'hoop')],
  },
  826: [tap('startBtn'), wait(6), tap('successBtn')],
  827: { wrong: [tap('boy')], right: [drag('key', 'door1')] },
  828: {
    wrong: [tap('hero')],
    right: [drag('razor', 'monster'), drag('hair1', 'hero'), drag('comb', 'hair2')],
  },
  829: { wrong: [tap('cloud')], right: [tap('btn'), drag('fan2', 'pos')] },
  830: { wrong: [tap('hero1')], right: [drag({ x: 600, y: 700 }, { x: 200, y: 700 }), tap('heroine')] },
  831: {
    wrong: [tap('monster')],
    right: [tap('attackBtn'), wait(0.8), spread('fistTouch', 20, 70), tap('downBtn', 'attackBtn')],
  },
  832: { wrong: [tap('btn1')], right: [drag('word', 'hero1')] },
  833: { wrong: [tap('btn2')], right: [pull('darts', 60)] },
  834: {
    wrong: [drag('heart1', 'heart2'), tap('attackBtn'), wait(2)],
    right: [drag('heart1', 'heart2'), drag('heart3', 'heart2')],
  },
  835: { right: [drag('monster1', 'tree1'), pull('tree1', -60, -120)] },
  836: {
    wrong: [tap('child')],
    right: [whileHolding(['pan'], pull('handle', 60)), drag('handle', 'shield'), drag('wand', 'child')],
  },
  837: {
    right: [tap('wand1', 'wand1', 'wand1'), drag('wand2', 'egg'), drag('egg1', 'child')],
  },
  838: {
    wrong: [tap('hero')],
    right: [pull('shield', -230, -60), drag('stone', 'light1'), drag('stone', 'hero')],
  },
  839: {
    wrong: [drag('towel', 'mermaid')],
    right: [drag('cleanser', 'mermaid'), drag('towel', 'bathtub'), wait(0.3), drag('towel', 'mermaid')],
  },
} satisfies Proofs;
