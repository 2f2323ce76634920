import { useState } from 'react';
import { Toast } from '@/core/handles/toast';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Simulates a record on a slow server, for stories. `saved` updates half a second after a save, as after a refetch. */
export function useFakeRecord<Values>(initial: Values, isRefused: (values: Values) => boolean) {
  const [saved, setSaved] = useState(initial);

  async function save(values: Values) {
    await pause(1000);
    if (isRefused(values)) {
      Toast.show({ type: 'error', title: 'The service refused this change.' });
      return false;
    }
    void pause(500).then(() => setSaved(values));
    return true;
  }

  return { saved, save };
}
