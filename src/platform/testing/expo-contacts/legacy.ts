const undetermined = async () => ({ status: 'undetermined' });

export const getPermissionsAsync = undetermined;
export const requestPermissionsAsync = undetermined;
