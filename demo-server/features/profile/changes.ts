/*
 * Checks the personal details in a request and returns them for the caller to store, without
 * storing anything itself. One table holds the rule for each detail, and the first value that
 * breaks its rule ends the whole request with an error, so no partial change is returned.
 */
import { bodyText, isEmail, requiredText } from '../../http/fields';
import { ApiError } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { type PersonalDetails } from '../../world/people';

const isText = (value: unknown) => typeof value === 'string' && value.trim() !== '';
const isDay = (value: unknown) => isText(value) && /^\d{4}-\d\d-\d\d$/.test(String(value));
const isOneOf =
  (...choices: string[]) =>
  (value: unknown) =>
    choices.includes(String(value));

/** Which values each detail may have. Null clears a detail, but not a detail with `mustStay`. */
const rules: Record<
  keyof PersonalDetails,
  { allows: (value: unknown) => boolean; mustStay?: true }
> = {
  firstName: { allows: isText, mustStay: true },
  lastName: { allows: (value) => typeof value === 'string', mustStay: true },
  email: { allows: (value) => value === '' || isEmail(String(value)), mustStay: true },
  birthDate: { allows: isDay },
  gender: { allows: isOneOf('male', 'female') },
  anniversaryDate: { allows: isDay },
  relationshipType: { allows: isOneOf('SINGLE', 'MARRIED', 'COMMITTED') },
  nativeCity: { allows: isText },
  partnerCity: { allows: isText },
  enableRelationshipMode: { allows: (value) => typeof value === 'boolean', mustStay: true },
  residenceCity: { allows: isText },
  preferredCity: { allows: isText },
  travelType: { allows: isOneOf('BUSINESS', 'LEISURE') },
};

/** The details that a request changes. Details that it leaves out stay the same. */
export function readChanges(request: ApiRequest): Partial<PersonalDetails> {
  // The name must be sent, but it has no rule below and so never becomes a change.
  requiredText(request, 'fullName');
  const changes: Record<string, unknown> = {};
  // The loop runs over the rules and not over the body, so unknown fields are ignored.
  for (const [name, { allows, mustStay }] of Object.entries(rules)) {
    const value = request.body[name];
    if (value === undefined) continue;
    // An empty `birthDate` becomes null. An empty `email` must stay, so it is checked and kept as
    // an empty string, while an empty `firstName` is refused.
    const isEmptied = !mustStay && (value === null || value === '');
    if (!isEmptied && !allows(value ?? '')) {
      throw new ApiError(400, `"${name}" is not valid.`);
    }
    changes[name] = isEmptied ? null : (value ?? '');
  }
  return changes;
}

/**
 * Only the first name is required here.
 */
export const readName = (request: ApiRequest) => ({
  firstName: requiredText(request, 'firstName'),
  lastName: bodyText(request, 'lastName'),
});
