using Events;

namespace Kelmo.Tests.Kit;

public sealed class GameEventsTests
{
    static readonly GameEvents doorOpens = new();

    [Fact]
    public void Only_shown_listeners_hear_it_the_last_one_first()
    {
        var heard = new List<string>();
        SceneObject Room(string name) => new(name)
        {
            new GameEventListener { Event = doorOpens, Response = () => heard.Add(name), ResponseArgument = number => heard.Add(name + number) },
        };
        SceneObject kitchen = Room("kitchen"), cellar = Room("cellar"), attic = Room("attic");
        using var bench = new Engine.Bench(kitchen, cellar, attic);
        cellar.Active = false;
        doorOpens.Raise();
        cellar.Active = true;
        doorOpens.Raise(2);
        Assert.Equal(["attic", "kitchen", "cellar2", "attic2", "kitchen2"], heard);
    }

    [Fact]
    public void A_new_run_begins_without_the_listeners_of_the_last_one()
    {
        using (new Engine.Bench(new SceneObject("Room") { new GameEventListener { Event = doorOpens } })) Assert.Single(doorOpens.listeners);
        using var next = new Engine.Bench();
        Assert.Empty(doorOpens.listeners);
    }
}
