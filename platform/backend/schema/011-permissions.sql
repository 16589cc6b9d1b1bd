-- When the table was renamed, it kept its permissions, and the view `players` began without any. People who may read or
-- change the table, as for statistics, may now do the same with the view. So may the table's owner, if another user has
-- started the update.
DO $$ DECLARE permission text; BEGIN
  FOR permission IN
    SELECT format('GRANT %s %s ON players TO %s', privilege_type, columns,
      CASE grantee WHEN 0 THEN 'PUBLIC' ELSE grantee::regrole::text END)
    FROM pg_class AS stored, LATERAL (
      SELECT '' AS columns, coalesce(relacl, acldefault('r', relowner)) AS list
      UNION ALL
      -- Some people may only read single columns.
      SELECT format('(%I)', attname), attacl FROM pg_attribute
      WHERE attrelid = stored.oid AND attname IN (SELECT attname FROM pg_attribute WHERE attrelid = 'players'::regclass)
    ) AS lists, aclexplode(list)
    WHERE stored.oid = 'stored_players'::regclass
      -- The view would show all players to people who may only see some rows of the table.
      AND (grantee = relowner OR NOT relrowsecurity)
  LOOP EXECUTE permission; END LOOP;
END $$;
