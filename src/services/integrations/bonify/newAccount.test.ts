import { runMutation } from '@/services/clients/runMutation';
import { useDemoShop } from '@/testing/demoShop';
import { personByEmail } from '../../../../demo/accounts/people';
import type { Rule } from '../../../../demo/control';
import { bonifyQueryService } from './bonifyQueryService';

const demo = useDemoShop();
const path = 'bonify/customer';
const typed = { first_name: 'Nell', email: 'nell@quenlo.test', password: 'demo1234' };

test.each<[string, Rule, boolean[]]>([
  ['was made though the answer was lost, and is signed in to', { acted: true, lost: true }, [true]],
  [
    'was not made when a web page came in the answer’s place',
    { body: '<html></html>' },
    [false, true],
  ],
  ['is made by the next try after a lost request', { lost: true }, [false, true]],
])('an account from the merchant’s own form %s', async (_case, rule, outcomes) => {
  demo.rule({ path, times: 1, ...rule });
  const register = () =>
    runMutation(bonifyQueryService.bonifyCreateCustomer(), {
      data: { ...typed, password_confirmation: typed.password, customer_fields: typed },
    }).then(
      () => true,
      () => false,
    );
  for (const outcome of outcomes) expect(await register()).toBe(outcome);
  expect(personByEmail(typed.email)).toBeDefined();
  expect(demo.requests({ path })).toHaveLength(outcomes.length);
});
