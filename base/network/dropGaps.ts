/**
 * Takes every null out of the lists of an answer, however deep they lie, so that nobody who goes
 * through such a list has to expect one. The answer itself is changed.
 */
export function dropGaps<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) {
    return answer.filter((entry) => entry !== null).map(dropGaps) as Answer;
  }
  if (answer && typeof answer === 'object') {
    const fields = answer as Record<string, unknown>;
    for (const name of Object.keys(fields)) fields[name] = dropGaps(fields[name]);
  }
  return answer;
}
