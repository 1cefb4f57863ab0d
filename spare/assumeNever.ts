/** For the default branch of a choice that covers every case: a case that is forgotten does not compile. */
export function assumeNever(_value: never): void {}
