// The wording is the operator's to approve. A new wording gets a new version date.
export const terms = {
  title: 'Orvane App Terms and Conditions',
  version: 'Version Date: 28 March 2025',
  reference:
    '1. These terms apply together with Orvane’s standard terms and conditions, which you can read on the Orvane website.',
  sections: [
    {
      heading: '2. Introduction',
      blocks: [
        'The Orvane App (“the App”) is a self-service application for Orvane customers. It lets you:',
        '2.1. view the balances and usage of your linked numbers;',
        '2.2. buy airtime and bundles for yourself or for someone else;',
        '2.3. recharge with a voucher, or take an airtime advance if you qualify;',
        '2.4. view and pay your bill, and download statements and invoices;',
        '2.5. manage your spend limits and out-of-bundle settings;',
        '2.6. share data and minutes with other Orvane numbers;',
        '2.7. view and change your price plan and subscriptions;',
        '2.8. claim rewards and spend HelvoBucks; and',
        '2.9. manage your profile, roaming and consent settings.',
        'The features that you see depend on your price plan and may change from time to time.',
      ],
    },
    {
      heading: '3. Orvane ID',
      blocks: [
        '3.1. You need an Orvane ID to use the App.',
        '3.2. You create your Orvane ID yourself, and the details that you give must be your own.',
        '3.3. You may register with your Orvane cellphone number or with an eMail address.',
        '3.4. Home internet subscribers register with an eMail address.',
        '3.5. Your Orvane ID becomes active when you open the link that we send to that number or address.',
        '3.6. You choose a five-digit PIN to log in with. Keep it secret: Orvane will never ask you for it.',
        '3.7. If you enable biometric login, anyone whose biometrics are stored on your device can open the App.',
        '3.8. You may link more than one Orvane number to your Orvane ID.',
        '3.9. When you link a number:',
        '3.9.1. you confirm that it is yours, or that its owner allows you to manage it;',
        '3.9.2. we may ask you to prove that you have access to it; and',
        '3.9.3. you are responsible for what is done with it through your Orvane ID.',
      ],
    },
    {
      heading: '4. Qualifying users',
      blocks: ['4.1. The App is available to Orvane prepaid, contract and business customers with a supported device.'],
    },
    {
      heading: '5. Disclaimer',
      blocks: [
        'We take reasonable care to keep the App available and correct. As far as the law allows, Orvane is not answerable for:',
        '5.1. interruptions of the App or of the network;',
        '5.2. faults of your device or its software;',
        '5.3. transactions made with wrong details that you entered;',
        '5.4. use of your Orvane ID by someone who got your PIN from you;',
        '5.5. the content, products and services of third parties that the App links to; or',
        '5.6. data charges that arise from using the App on another network.',
      ],
    },
    {
      heading: '6. Additional information',
      blocks: [
        '6.1. Balances and usage in the App show the latest information that our systems hold.',
        '6.2. Recent calls, messages, data use and purchases may take some time to show.',
        '6.3. Where the App and your invoice differ, the invoice applies.',
        'Delays may be caused by:',
        '• usage while roaming, which other networks report later;',
        '• calls or data sessions that have not ended yet;',
        '• payments that your bank is still processing;',
        '• maintenance of our systems; and',
        '• network congestion or outages.',
      ],
    },
    {
      heading: '7. Liability',
      blocks: [
        '7.1. You are responsible for the charges of purchases made through your Orvane ID.',
        '7.2. As far as the law allows, Orvane is not liable for indirect or consequential loss that arises from your use of the App.',
        '7.3. Nothing in these terms limits your rights under consumer protection law.',
      ],
    },
    {
      heading: '8. TERMS OF USE',
      blocks: [
        '8.1. You may stop using the App and delete your profile at any time.',
        '8.2. Orvane may change or end the service on reasonable notice.',
        '8.3. Orvane may suspend your access if it suspects fraud or misuse.',
        '8.4. If your device is lost or stolen, tell us at once and reset your PIN.',
        '8.5. If you dispute a transaction, report it to us as soon as you notice it, so that we can investigate.',
        '8.6. For help or complaints, contact Orvane customer care.',
      ],
    },
    {
      heading: '9. Indemnity',
      blocks: [
        '9.1. You indemnify Orvane against claims that arise from your unlawful use of the App.',
        '9.2. You indemnify Orvane against claims that arise from linking or managing a number without its owner’s permission.',
        '9.3. You indemnify Orvane against claims that arise from your breach of these terms.',
        '9.4. These indemnities do not cover loss caused by Orvane’s gross negligence or wilful misconduct.',
      ],
    },
  ],
};
