// Functions that run within the page: they use nothing from outside.

/** Milliseconds since the page was asked for, once the text shows. */
export const timeUntilShown = (text) =>
  new Promise((resolve) => {
    const look = () => {
      const isShown = document.body?.innerText.includes(text);
      if (isShown) resolve(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });

/** Whether the text is what a touch at this place would meet; a tab in the background only lies behind another. */
export const isInFront = ({ text, x, y }) => document.elementFromPoint(x, y)?.textContent.includes(text) ?? false;

/** Milliseconds from the next touch until the text is in front. */
export const timeFromTouch = ({ text, x, y }) =>
  new Promise((resolve) => {
    let touchedAt;
    addEventListener('pointerdown', () => (touchedAt = performance.now()), { capture: true, once: true });
    const look = () => {
      const isThere = document.elementFromPoint(x, y)?.textContent.includes(text);
      if (touchedAt !== undefined && isThere) resolve(performance.now() - touchedAt);
      else requestAnimationFrame(look);
    };
    look();
  });

/** Scrolls the page's longest list to its end, as fast as a thumb does, and gives how long each frame took. */
export const framesOfScroll = (height) =>
  new Promise((resolve) => {
    const heightOf = ({ scrollHeight, clientHeight }) => (clientHeight ? scrollHeight - clientHeight : 0);
    const list = [...document.querySelectorAll('div')].reduce((longest, element) =>
      heightOf(element) > heightOf(longest) && getComputedStyle(element).overflowY !== 'visible' ? element : longest,
    );
    const frames = [];
    let last = performance.now();
    let waitingSince = last;
    const step = (now) => {
      frames.push(now - last);
      last = now;
      const before = list.scrollTop;
      list.scrollTop += height;
      if (list.scrollTop > before) waitingSince = now;
      // The end, or a next page that is still on its way.
      if (now - waitingSince > 3000) resolve(frames);
      else requestAnimationFrame(step);
    };
    requestAnimationFrame(step);
  });
