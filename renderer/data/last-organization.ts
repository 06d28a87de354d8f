/** Under this key the browser storage holds the id of the organization opened last. */
export const lastOrganizationKey = 'lastSelectedOrganization';
