/** A window that closes tells how the payment went at about the same time. */
const LAST_WORDS = 2000;

const isDrawn = (element: Element) => getComputedStyle(element).display !== 'none';
const findDrawn = () => [...document.body.children].filter(isDrawn);

/**
 * Tells when what is laid over the page from now on has gone again, however long that takes. The
 * result ends the watch.
 */
export function onceUncovered(tell: () => void) {
  const own = new Set(findDrawn());
  let isCovered = false;
  let lastWords: ReturnType<typeof setTimeout> | undefined;

  const observer = new MutationObserver(() => {
    const wasCovered = isCovered;
    isCovered = findDrawn().some((element) => !own.has(element));
    if (isCovered) clearTimeout(lastWords);
    else if (wasCovered) lastWords = setTimeout(end, LAST_WORDS);
  });
  const changes = { childList: true, subtree: true, attributeFilter: ['style', 'class'] };
  observer.observe(document.body, changes);

  function stop() {
    observer.disconnect();
    clearTimeout(lastWords);
  }
  function end() {
    stop();
    tell();
  }
  return stop;
}
