// Functions that run inside the page, so they can use nothing from this module.

export function fillStorage({ session, local }) {
  Object.assign(sessionStorage, session);
  Object.assign(localStorage, local);
}

/** Sets `window.textShown` in the first frame in which the text is there and no text is invisible for want of its font. */
export function watchForText(text) {
  const hasItsFont = (element) =>
    element.children.length > 0 || document.fonts.check(`1em ${getComputedStyle(element).fontFamily}`);
  const isReadable = () =>
    document.fonts.status === 'loaded' || [...document.querySelectorAll('[dir=auto]')].every(hasItsFont);
  const check = () => {
    const isShown = document.body?.innerText.includes(text) && isReadable();
    if (isShown) window.textShown = { time: performance.now(), at: Date.now() };
    else requestAnimationFrame(check);
  };
  check();
}

/** Whether the text is topmost at this point. An inactive tab stays in the page, behind the active one. */
export const isInFront = ({ text, x, y }) => document.elementFromPoint(x, y)?.textContent.includes(text) ?? false;

/** Milliseconds from the next touch until the text is in front. */
export const timeFromTouch = ({ text, x, y }) =>
  new Promise((resolve) => {
    let touchedAt;
    addEventListener('pointerdown', () => (touchedAt = performance.now()), { capture: true, once: true });
    const check = () => {
      const isThere = document.elementFromPoint(x, y)?.textContent.includes(text);
      if (touchedAt !== undefined && isThere) resolve(performance.now() - touchedAt);
      else requestAnimationFrame(check);
    };
    check();
  });

/** Scrolls the page's longest list to its end, as fast as a thumb does, and returns each frame's duration. */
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
      // The list may stand still because its next page is loading, so only a long pause counts as the end.
      if (now - waitingSince > 3000) resolve(frames);
      else requestAnimationFrame(step);
    };
    requestAnimationFrame(step);
  });

/** Starts recording the duration of each frame. `stop` returns them. */
export function recordFrames() {
  const frames = [];
  let last = performance.now();
  let request = requestAnimationFrame(function step(now) {
    frames.push(now - last);
    last = now;
    request = requestAnimationFrame(step);
  });
  return { stop: () => (cancelAnimationFrame(request), frames) };
}
