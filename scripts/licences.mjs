import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Writes the licences of all packages in the app. Packages with the same text share one section.
 */
export function writeLicences(file) {
  const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
  const byText = new Map();
  for (const [folder, { dev, link }] of Object.entries(packages)) {
    // Skip our own packages, and packages for other operating systems, which are not installed.
    if (!folder.includes('node_modules/') || dev || link || !existsSync(folder)) continue;
    const { name, version, license } = JSON.parse(readFileSync(join(folder, 'package.json')));
    const text = readLicence(folder);
    byText.set(text, [...(byText.get(text) ?? []), `${name} ${version} (${license})`]);
  }
  const sections = [...byText].map(([text, names]) => `${names.join('\n')}\n\n${text}`);
  writeFileSync(file, sections.join(`\n\n${'-'.repeat(80)}\n\n`));
}

function readLicence(folder) {
  const files = readdirSync(folder).filter((name) => /^(licen[cs]e|copying|notice)/i.test(name));
  const texts = files.map((name) => readFileSync(join(folder, name), 'utf8').trim());
  return texts.join('\n\n') || 'These packages name their licence, but contain no text of it.';
}
