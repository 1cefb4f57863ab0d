const texts = {
  'login.errors.phone_number_doesnt_exist.title': 'No encontramos su número de teléfono',
  'login.errors.phone_number_doesnt_exist.region': 'Compruebe que ha elegido la región de su empresa.',
  'login.errors.phone_number_doesnt_exist.support':
    'Si el número es correcto, pida a su empresa que lo revise o contacte con el soporte de Orvane.',
  'login.errors.phone_number_doesnt_exist.support_button': 'Contactar con soporte de Orvane',
} as const;

export default texts;
