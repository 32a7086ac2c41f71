/*
 * Plays the card page of an order found by the id in the address. One function draws the page from
 * the order's status, so GET and POST show the same outcome. A settled page also posts its status
 * to the app.
 */
import {html} from 'hono/html';
import {rand} from '../format';
import {refuse, service, type Call} from '../http';
import {page} from '../page';
import type {Order} from '../state';
import {tellStatus} from './bridge';

const GOOD_CARD = '4111 1111 1111 1111';
const DECLINED_CARD = '4000 0000 0000 0002';

/**
 * A missing field becomes an empty string, which then fails the check for 16 digits.
 */
const digitsOf = (text: string | null) => text?.replace(/\D/g, '') ?? '';

const orderOf = (c: Call) => c.var.state.orders.get(c.req.param('id') ?? '') ?? refuse(404, 'Unknown order');

function pageOf({title, cents, status}: Order, problem?: string) {
  const amount = rand(cents).displayName;
  if (status === 'paid') {
    return page(
      'Payment received',
      html`<p>You have paid ${amount} for ${title}.</p>
        ${tellStatus('Payment Completed')}`,
    );
  }
  if (status === 'cancelled') {
    return page(
      'Payment cancelled',
      html`<p>Nothing was charged.</p>
        ${tellStatus('Payment Cancelled')}`,
    );
  }
  // A refused card leaves the order open, so the same address can be tried again.
  return page(
    'Checkout',
    html`<p>${title}: <strong>${amount}</strong></p>
      <form method="post">
        <label>Card number <input name="card" inputmode="numeric" autocomplete="off" value="${GOOD_CARD}" /></label>
        <p>No money moves here. The card ${DECLINED_CARD} is always declined.</p>
        <p role="alert">${problem}</p>
        <button>Pay ${amount}</button>
        <button class="plain" name="cancel" value="yes">Cancel</button>
      </form>`,
  );
}

/** The card payment of an order. An order is settled once, however often its form is sent. */
export const checkout = service()
  .get('/:id', c => c.html(pageOf(orderOf(c))))
  .post('/:id', async c => {
    const order = orderOf(c);
    // Read before the status is checked: from that check to the settling nothing is awaited, so
    // two forms sent at once cannot both pay.
    const form = new URLSearchParams(await c.req.text());
    if (order.status !== 'open') return c.html(pageOf(order));

    const card = digitsOf(form.get('card'));
    // Comes first because the Cancel button submits the card field too.
    if (form.has('cancel')) order.status = 'cancelled';
    else if (card.length !== 16) return c.html(pageOf(order, 'A card number has 16 digits.'));
    else if (card === digitsOf(DECLINED_CARD)) return c.html(pageOf(order, 'Your bank declined this card.'));
    else {
      order.status = 'paid';
      order.deliver(card);
    }
    return c.html(pageOf(order));
  });
