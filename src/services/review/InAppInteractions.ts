/*
 * Keeps track of what the user has done and asks for a review once an action's criteria are met.
 * `initialise` turns bus events into calls of `storeInteraction`, which updates the shared
 * `interactions` and then checks the listed actions. App starts take their own path through
 * `storeAppStartup`, with an action of their own. Only their count is written to storage; the
 * other interactions start from the defaults whenever the app is loaded.
 */
import { EventBus, Events } from '@/core/eventBus';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import {
  ShowReviewAction,
  ShowReviewActionAppOpened,
  type InteractionAction,
  type Interactions,
} from './reviewActions';

const defaultInteractions: Interactions = {
  'app-opened': 0,
  'links-created': 0,
  'profile-shared': false,
  'profile-previewed': false,
  'appearance-updated': false,
};

export const InAppInteractions = {
  interactions: defaultInteractions,

  /** Their criteria are checked whenever an interaction is stored. */
  actions: [ShowReviewAction],

  // Call this once: each call subscribes new handlers, so after a second one every created link
  // would count twice.
  initialise(): void {
    const remember = (name: 'profile-shared' | 'profile-previewed' | 'appearance-updated') => () =>
      InAppInteractions.storeInteraction(name, true);
    EventBus.subscribe(Events.LinkCreated, () =>
      InAppInteractions.storeInteraction('links-created', InAppInteractions.interactions['links-created'] + 1),
    );
    EventBus.subscribe(Events.CorvessaProfileShared, remember('profile-shared'));
    EventBus.subscribe(Events.CorvessaProfilePreviewed, remember('profile-previewed'));
    EventBus.subscribe(Events.AppearanceUpdated, remember('appearance-updated'));
  },

  storeInteraction<Name extends keyof Interactions>(name: Name, value: Interactions[Name]): void {
    // Replaces the object instead of changing it, which leaves `defaultInteractions` as it is.
    InAppInteractions.interactions = { ...InAppInteractions.interactions, [name]: value };
    InAppInteractions.runActions();
  },

  async storeAppStartup(): Promise<void> {
    // Nothing stored reads as "0", and text without a leading number parses to NaN, which `|| 0`
    // turns into 0.
    const starts = Number.parseInt(await AsyncStorage.getItem(AsyncStorageKeys.AppStartUp, '0'), 10) || 0;
    // Set directly, not through `storeInteraction`, so a start doesn't run the listed actions.
    InAppInteractions.interactions = { ...InAppInteractions.interactions, 'app-opened': starts + 1 };
    InAppInteractions.passedCriteria(ShowReviewActionAppOpened);
    await AsyncStorage.setItem(AsyncStorageKeys.AppStartUp, String(starts + 1));
  },

  /** Runs the action if it has criteria and all of them are met. */
  passedCriteria({ criteria, callback }: InteractionAction): void {
    const { interactions } = InAppInteractions;
    // `every` is true for an empty list, so without the length check an action without criteria
    // would always run.
    if (criteria.length > 0 && criteria.every((isMet) => isMet(interactions))) void callback();
  },

  runActions(): void {
    for (const action of InAppInteractions.actions) InAppInteractions.passedCriteria(action);
  },
};
