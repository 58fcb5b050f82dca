/*
 * Runs the form checks against texts they must accept and texts they must reject. Each table row
 * names a kind of text and supplies its check with both lists.
 */
import { ValidateForm } from './validation';

const { handleEmailCheck, handleFullNameCheck, handleGstCompanyNameCheck, handleGstInCheck } =
  ValidateForm;

// The last bad GSTIN differs from the good one in its 13th character, where 0 is not allowed. Bad
// texts need some message, whatever its wording.
test.each<[string, (text?: string) => string, string[], (string | undefined)[]]>([
  [
    'a mail address',
    handleEmailCheck,
    ['mira@example.in', ' mira@example..travel '],
    ['mira@example', ' ', undefined],
  ],
  [
    'a full name',
    handleFullNameCheck,
    ['Anne-Marie O’Neil', 'Mira - Veldi', ' José  García ', 'रवि कुमार', '李 娜', 'M. Veldi Jr.'],
    ['Mira', 'रवि', 'Mira V2', 'Mira २', 'Mira .', ''],
  ],
  [
    'a GSTIN',
    handleGstInCheck,
    ['27AAPFU0939F1ZV', ' 27AAPFU0939F1ZV '],
    ['27aapfu0939f1zv', 'x27AAPFU0939F1ZV', '27AAPFU0939F1ZVX', '27AAPFU0939F0ZV'],
  ],
  ['a company', handleGstCompanyNameCheck, ['V'], [' ', undefined]],
])('%s', (_, check, good, bad) => {
  expect(good.map(check)).toEqual(good.map(() => ''));
  expect(bad.map((text) => check(text) !== '')).toEqual(bad.map(() => true));
});
