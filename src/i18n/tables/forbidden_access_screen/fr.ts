/*
 * Gives the French sentences for the screen shown when the app can't be used, bound at compile
 * time to the keys of the English table.
 */
import type english from './en';

/**
 * Each instruction is a complete sentence of its own, so none should be worded to lean on its
 * neighbour. A ninth instruction would have to be added to the English table first, since a key
 * unknown there is rejected here.
 */
const texts: Record<keyof typeof english, string> = {
  'forbidden_access_screen.button': 'Déconnexion',
  'forbidden_access_screen.title': 'Vous ne pouvez pas utiliser l’application pour le moment',
  'forbidden_access_screen.instructions1': 'Votre agence a modifié votre numéro de téléphone.',
  'forbidden_access_screen.instructions2': 'Aucun bénéficiaire ne vous est attribué pour le moment.',
  'forbidden_access_screen.instructions3': 'Votre compte est inactif.',
  'forbidden_access_screen.instructions4': 'Reconnectez-vous à Orvane avec votre nouveau numéro.',
  'forbidden_access_screen.instructions5':
    'Laissez Orvane ouvert pendant l’enregistrement des données de vos visites.',
  'forbidden_access_screen.instructions6': 'S’il s’agit d’une erreur, contactez votre agence.',
  'forbidden_access_screen.instructions7':
    'Une fois que votre agence a rétabli votre accès, reconnectez-vous à Orvane.',
  'forbidden_access_screen.instructions8':
    'Dès que votre agence vous aura attribué un bénéficiaire, l’application s’ouvrira d’elle-même.',
  'forbidden_access_screen.family':
    'Vous ne pouvez plus suivre la prise en charge de personne dans cette application.',
};

export default texts;
