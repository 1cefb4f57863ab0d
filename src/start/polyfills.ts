// What the platform lacks. Every other file runs only when something of it is first used.
import 'expo';
import 'react-native-get-random-values';
import '@/i18n/times/hoursOfTheDay';
