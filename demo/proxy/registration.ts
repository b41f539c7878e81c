import { addPerson, personByEmail } from '../accounts/people';
import { hosts } from '../hosts';
import { json, refuse, to, type Route } from '../http';

const notEmpty = { validations: [{ type: 'not_empty' }] };
const label = (text: string) => `<label for="f">${text} <span class="required">*</span></label>`;
const lines = (...values: string[]) => values.join('\r\n');

/** The form that the merchant has made up; each field comes as it stands on the shop's web page. */
const fields = [
  { id: 1, name: 'first_name', type: 'text', el: label('First name'), settings: notEmpty },
  { id: 2, name: 'last_name', type: 'text', el: label('Last name'), settings: notEmpty },
  { id: 3, name: 'email', type: 'email', el: label('Email'), settings: notEmpty },
  { id: 4, name: 'password', type: 'password', el: label('Password'), settings: notEmpty },
  {
    id: 5,
    name: 'buys_for',
    type: 'select',
    el: '<label>I buy for</label>',
    settings: { attributes: { options: lines('Myself', 'A studio', 'A hotel') } },
  },
  {
    id: 6,
    name: 'company',
    type: 'text',
    el: label('Company'),
    settings: {
      ...notEmpty,
      conditions: [
        {
          type: 'visible_if',
          settings: { field: '5', condition: 'equals_any', value: lines('A studio', 'A hotel') },
        },
      ],
    },
  },
  { id: 7, name: 'submit', type: 'button', el: '<button type="submit">Create account</button>' },
];

export const registrationRoutes: Route[] = [
  to(`GET ${hosts.proxy}/api/account/bonify/settings`, () => json({ data: fields })),
  to(`POST ${hosts.proxy}/api/account/bonify/customer`, ({ json: sent }) => {
    const { email, password, first_name: firstName, last_name: lastName } = sent;
    if (personByEmail(email)) return refuse(422, 'Email has already been taken');
    addPerson({ email, password, firstName, lastName });
    return json({ status: true });
  }),
];
