const texts = {
  'login.errors.phone_number_doesnt_exist.title': 'Numéro de téléphone introuvable',
  'login.errors.phone_number_doesnt_exist.region': 'Vérifiez que vous avez choisi la région de votre agence.',
  'login.errors.phone_number_doesnt_exist.support':
    'Si votre numéro est correct, demandez à votre agence de le vérifier ou contactez l’assistance Orvane.',
  'login.errors.phone_number_doesnt_exist.support_button': 'Contacter l’assistance Orvane',
} as const;

export default texts;
