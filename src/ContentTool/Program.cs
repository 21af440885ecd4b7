using Gorvath.ContentTool;

return args is ["sheets" or "parts" or "scene", _, ..] ? Sheets.Run(args[0], args[1..]) : 0;
