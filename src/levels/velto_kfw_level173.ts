import { nodes } from '../engine/bindings.ts';
import { TogetherLevel } from './forms/fingers.ts';

export class velto_kfw_level173 extends TogetherLevel {
  btnNode = nodes('btn');
  protected override readonly period = 0.01;
}
