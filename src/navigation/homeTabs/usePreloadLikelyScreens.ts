import { useEffect } from 'react';
import { AddNewLinkView } from '@/modules/addLink/screens';
import { EditLinkDetailsView } from '@/modules/linkEditor/screens';
import { useLinkStore } from '@/modules/links/shared/store/LinkStore';
import { SignInView } from '../signIn/screens';

/** Sign-in is among them because a session can end while the device is offline. */
const likelyScreens = [EditLinkDetailsView, AddNewLinkView, SignInView];

/** Long enough for the first list to render, shorter than it takes to choose a link. */
const DELAY = 1500;

/** Loads the code of the screens that most visits lead to. A failed import is retried when the screen renders. */
export function usePreloadLikelyScreens(): void {
  const hasLinks = useLinkStore(({ links }) => links.size > 0);
  useEffect(() => {
    if (!hasLinks) return;
    const timer = setTimeout(() => void Promise.allSettled(likelyScreens.map(({ preload }) => preload())), DELAY);
    return () => clearTimeout(timer);
  }, [hasLinks]);
}
