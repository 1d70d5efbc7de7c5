/** The key of the greeting for an hour of the learner's day. */
export function greetingKey(hour: number): string {
	if (hour < 12) return 'home.goodMorning';
	return hour < 18 ? 'home.goodDay' : 'home.goodEvening';
}
