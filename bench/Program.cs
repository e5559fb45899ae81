using Tallowmark.Bench;

// dotnet run --project bench -c Release -- <command>
switch (args)
{
    case ["physics"]:
        PhysicsBench.Run();
        return 0;
    case ["look", .. var rest]:
        return Look.Run(rest);
    default:
        Console.WriteLine("""
            physics                                 queries and steps
            look <noon|dusk|rain|night> [file]      a picture of a small street
            """);
        return 1;
}
