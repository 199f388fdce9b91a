/** Every feature of the app, a line each. */
export * from '@/components/media/routes';
export * from '@/features/account/routes';
export * from '@/features/approvals/routes';
export * from '@/features/attendance/routes';
export * from '@/features/checklists/routes';
export * from '@/features/help/routes';
export * from '@/features/home/routes';
export * from '@/features/leave/routes';
export * from '@/features/maintenance/routes';
export * from '@/features/notifications/routes';
export * from '@/features/prescriptions/routes';
export * from '@/features/products/routes';
export * from '@/features/shifts/routes';
export * from '@/features/tickets/routes';
export * from '@/features/vaccination/routes';
export * from '@/features/visits/routes';
