/**
 * Milliseconds to wait for the result, which the gateway reports at about the time when its window
 * closes.
 */
const LAST_WORDS = 2000;

const isVisible = (element: Element) => getComputedStyle(element).display !== 'none';
const findVisible = () => [...document.body.children].filter(isVisible);

/**
 * Watches the elements that appear over the page from now on, which are the gateway's window. Calls
 * `tell` when they have all disappeared again. Call the returned function to stop watching.
 */
export function onceUncovered(tell: () => void) {
  const own = new Set(findVisible());
  let isCovered = false;
  let lastWords: ReturnType<typeof setTimeout> | undefined;

  const observer = new MutationObserver(() => {
    const wasCovered = isCovered;
    isCovered = findVisible().some((element) => !own.has(element));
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
