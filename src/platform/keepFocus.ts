/** Properties of a button whose press must leave the focus in a text field. On a device it stays there by itself. */
export const keepFocus: object = {};
