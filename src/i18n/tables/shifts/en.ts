/**
 * Sets the English shift texts and the key list for the German, Spanish and French versions.
 */
const texts = {
  'shifts.check_in': 'Check in',
  'shifts.check_out': 'Check out',
  'shifts.check_in.title': 'Are you sure you want to check-in to this shift?',
  'shifts.check_in.confirm': "Yes, I'm sure",
  'shifts.check_in.cancel': 'Cancel',
  'shifts.check_in.error.title':
    'You will have to check-out of your current shift before checking in to a new one.',
  'shifts.check_in.error.acknowledge': 'Okay',
  'shifts.check_out.title': 'Are you sure you want to check-out from this shift?',
  'shifts.check_out.confirm': "Yes, I'm sure",
  'shifts.check_out.cancel': 'Cancel',
  'shifts.checked_in': 'Checked in at {{humanCheckInTime}}',
  'shifts.checked_out': 'Checked out at {{humanCheckOutTime}}',
  'shifts.time_refused': 'Not accepted: please ask your office to enter this time.',
  'shifts.ended': 'This shift has ended: please ask your office to enter the times that you worked.',
  'shifts.taken_away': 'This shift is no longer planned for you.',
  'shifts.notes': 'Notes',
  'shifts.future_feature':
    'In future, you will be able to see and carry out the visits in this shift. For now, check in to your shift here, carry on as usual and remember to come back to check out when your shift is finished.',
} as const;

/**
 * 'shifts.check_in' is a label and also the prefix of its dialog's keys, as is 'shifts.check_out',
 * so the dots are part of flat names and not a nesting. The two time templates use different
 * placeholders, {{humanCheckInTime}} and {{humanCheckOutTime}}.
 */
export default texts;
