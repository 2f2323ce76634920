import { CrashReporting } from '@/core/monitoring/CrashReporting';
import type { FormOptions, SaveResult } from './formOptions';
import { toMessages, type Messages } from './messages';

type Outcome<Values> = { isSaved: boolean; stored?: Partial<Values>; messages: Messages };

export async function callSave<Values>(
  { save }: FormOptions<Values>,
  ...request: Parameters<FormOptions<Values>['save']>
): Promise<Outcome<Values>> {
  try {
    return toOutcome(await save(...request));
  } catch (error) {
    CrashReporting.captureError(error);
    return toOutcome(false);
  }
}

function toOutcome<Values>(result: SaveResult<Values>): Outcome<Values> {
  if (typeof result === 'boolean') return { isSaved: result, messages: new Map() };
  if ('messages' in result) return { isSaved: false, messages: toMessages(result.messages) };
  if ('stored' in result) return { isSaved: true, stored: result.stored, messages: new Map() };
  return { isSaved: Boolean(result.data), messages: new Map() };
}
