import { createContext } from 'react';
import type { Listeners } from '@/platform/listeners';

/** Emits when the confirm button of the `PromptActionSheet` around is pressed, so that a turning wheel reports its row first. */
export const BeforeConfirmContext = createContext<Listeners | undefined>(undefined);
