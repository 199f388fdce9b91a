/** A phone number as the services know it: "+84 903 000 111" -> "0903000111" */
export const readPhone = (text: string) => text.replace(/[\s.()-]/g, '').replace(/^\+840?/, '0');
