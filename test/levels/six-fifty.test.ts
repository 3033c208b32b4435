import { expect, vi } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { fw } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { by, drag, hold, prove, tap, type, unsolved, wait } from './prove.ts';

const plus = (times: number) => tap(...Array(times).fill('addBtn'), 'okBtn');
const keyed = (number: string) => tap(...[...number].map((digit) => `numBtn${digit}`), 'okBtn');
const idiom = (...chars: number[]) => tap(...chars.map((i) => `char${i}`));
/** Holds the digits down until they can be copied, and pastes them. */
const copied = async () => {
  const setClipboardData = vi.fn<(text: string) => void>();
  fw.sdk = { setClipboardData } as unknown as typeof fw.sdk;
  await game.press('pic');
  await game.run(0.9);
  expect(game.find('copyBtn').active).toBe(false);
  await game.run(0.2);
  await game.lift('pic');
  await game.tap('copyBtn');
  await game.type('editBox', setClipboardData.mock.calls[0][0]);
};

prove({
  600: { wrong: [drag('zebra', 'monkey')], right: [drag('zebra', 'gap')] },
  601: { wrong: [tap('unit', 'item1')], right: [drag('unit', 'gap')] },
  602: { wrong: [tap('item4')], right: [drag('one', 'fire')] },
  603: { wrong: [drag('item5', 'boy')], right: [drag('pear', 'boy')] },
  604: [
    drag('item3', by('item3', 130, 0)),
    unsolved,
    wait(0.5),
    tap('item6'),
    drag('item1', by('item1', -130, 0)),
    unsolved,
    drag('item3', by('item3', 60, 0)),
  ],
  606: { wrong: [drag('item1', 'item2')], right: [drag('item1', 'hand')] },
  607: { wrong: [type('editBox', '张飞'), tap('okBtn')], right: [type('editBox', ' 关羽 '), tap('okBtn')] },
  608: { wrong: [type('editBox', '3.14159'), tap('okBtn')], right: [copied, tap('okBtn')] },
  612: { wrong: [tap('item2')], right: [hold('HANDSTAND')] },
  613: { wrong: [idiom(7, 4, 8, 3)], right: [tap('slot1', 'slot2', 'slot3', 'slot4'), idiom(9, 6, 2, 21)] },
  615: { wrong: [plus(1)], right: [tap('clearBtn', 'okBtn')] },
  616: { wrong: [plus(1)], right: [tap('minusBtn', 'okBtn')] },
  617: { wrong: [plus(6)], right: [tap('clearBtn'), plus(4)] },
  618: { wrong: [plus(1)], right: [plus(11)] },
  622: { wrong: [plus(7)], right: [plus(2)] },
  623: { wrong: [keyed('998')], right: [tap('clearBtn'), keyed('9999')] },
  624: { wrong: [keyed('43')], right: [tap('clearBtn'), keyed('027')] },
  625: { wrong: [keyed('10')], right: [drag('stone', by('stone', 0, 100)), tap('clearBtn'), keyed('40')] },
});
