const mobileNumber = { universal: /^[1-9]\d{3,12}$/, india: /^[1-9]\d{9}$/ };

export const Regex = {
  email: /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z0-9]{2,25}$/i,
  alphaOnly: /^[a-z]+$/i,
  alphaWithSpaces: /^[a-z\s]+$/i,
  mobileNumber,
  // This pattern requires a separator between two groups of letters. Otherwise the check could take
  // seconds to reject a long text.
  name: /^[a-z]+(?:(?:[,.]\s*['-]?|\s+['-]?|['-])[a-z]+)*[,.]?\s?$/i,
  number: /^[.,]*\d[\d.,]*$/,
};

export function isMobileNumberValid(number: string, countryCode: string) {
  return (countryCode === '91' ? mobileNumber.india : mobileNumber.universal).test(number);
}

export function getPluralText(
  { singular, plural }: { singular: string; plural: string },
  count: number,
  withCount = false,
) {
  const word = count > 1 ? plural : singular;
  return withCount ? `${count} ${word}` : word;
}

export function capitalize(value: unknown) {
  return typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : '';
}
