/** True if the first version is newer. A release is newer than its own pre-releases. */
export function compareVersions(first: string, second: string) {
  const [a, b] = [parse(first), parse(second)];
  for (const level of [0, 1, 2]) {
    const [partA = 0, partB = 0] = [a.numbers[level], b.numbers[level]];
    if (partA !== partB) return partA > partB;
  }
  return a.label && b.label ? a.label > b.label : !a.label && Boolean(b.label);
}

function parse(version: string) {
  const [core = '', label = ''] = version.split('-');
  return { numbers: core.split('.').map(Number), label };
}
