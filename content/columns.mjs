/** columns('id name', [[1, 'a'], [2, 'b']]) gives [{ id: 1, name: 'a' }, { id: 2, name: 'b' }]; `shared` goes into every row. */
export const columns = (names, lists, shared = {}) => {
  const keys = names.split(/\s+/)
  return lists.map((list) => {
    if (list.length !== keys.length) throw new Error(`${JSON.stringify(list)} needs ${keys.length} values: ${names}`)
    return { ...Object.fromEntries(list.map((value, index) => [keys[index], value])), ...shared }
  })
}
