namespace Kelmo.Games.TrabalhadorVinha2;

public sealed class GrapeSortingTests
{
    static TV2_GrapeManager Manager => Scenes.Find<TV2_GrapeManager>()!;

    /// <summary>Three seconds for each bunch are enough for all three levels, also while the wish changes.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_slow_child_gets_through_all_levels(int luck)
    {
        using Play play = Play.Game("grape-sorting", luck: luck);
        play.Until(() => play.Scene == "TV2_Victory", seconds: 400, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(2.4f);
        });
        play.Celebrate(seconds: 20);
    }

    /// <summary>Spoiled ones in the funnel and good ones in the bin cost a heart; beside both, nothing does. After the last heart the level begins anew.</summary>
    [Fact]
    public void Only_what_is_dropped_in_the_wrong_place_costs_a_heart()
    {
        using Play play = Begin(level: 0);
        Bring(play, "Grapes", new Vector2(0, 320));
        Bring(play, "Spoiled", new Vector2(0, 320));
        Assert.Equal(5, Manager.Lifes);
        Bring(play, "Spoiled", Middle("Trash"));
        Assert.Equal(5, Manager.Lifes);
        Bring(play, "Grapes", Middle("Trash"));
        Assert.Equal(4, Manager.Lifes);
        Bring(play, "Spoiled", Middle("Tube"));
        Assert.Equal((3, 0), (Manager.Lifes, Manager.Count));
        Bring(play, "Grapes", Middle("Tube"));
        Assert.Equal((3, 1), (Manager.Lifes, Manager.Count));
        Vector2 feet = new(-150, 60);                                  // Kiro's: the vat is as good, or as bad, as its funnel
        Bring(play, "Grapes", feet);
        Assert.Equal((3, 2), (Manager.Lifes, Manager.Count));
        Bring(play, "Spoiled", feet);
        Assert.Equal((2, 2), (Manager.Lifes, Manager.Count));
        play.Until(() => !Manager.IsPlaying, seconds: 60, meanwhile: () => Bring(play, "Grapes", Middle("Trash")));
        play.Until(() => play.CanTap("Again"), seconds: 5);
        play.Wait(0.6f);                                               // it has grown to its full size
        play.Tap("Again");
        play.Until(() => Manager is { IsPlaying: true, Lifes: 5 } && Manager.Count == 0, seconds: 5);
    }

    /// <summary>What was wanted when it was picked up counts, though the wish has changed since.</summary>
    [Fact]
    public void The_changing_wish_takes_nothing_out_of_a_hand()
    {
        using Play play = Begin(level: 2);
        play.Until(() => Wanted() is not null, seconds: 20);
        SceneObject bunch = Wanted()!;
        int kind = Manager.Wanted;
        play.Down(bunch.WorldPosition + new Vector2(0, 60));
        play.Frame();
        play.Move(new Vector2(0, 220));
        play.Until(() => Manager.Wanted != kind, seconds: 60);
        play.Move(Middle("Tube"));
        play.Frame();
        play.Up();
        play.Frame();
        Assert.Equal(5, Manager.Lifes);
        play.Until(() => Manager.Wanted == kind, seconds: 60);
        Assert.Equal(1, Manager.Count);
    }

    /// <summary>Small fingers tap before they carry.</summary>
    [Fact]
    public void A_bunch_that_was_only_tapped_rides_on()
    {
        using Play play = Begin(level: 0);
        play.Until(() => Wanted() is not null, seconds: 20);
        SceneObject bunch = Wanted()!;
        Vector2 finger = bunch.WorldPosition + new Vector2(0, 60);
        play.Drag(finger, finger + new Vector2(12, 8));
        float x = bunch.X;
        play.Wait(1);
        Assert.True(bunch.Alive() && bunch.X < x);
    }

    static SceneObject? Wanted() => Scenes.FindAll<TV2_Item>().FirstOrDefault(item => item.IsWanted && MathF.Abs(item.Object.X) < 500)?.Object;

    static Vector2 Middle(string place) => Scenes.Find(place)!.WorldPosition + new Vector2(0, 110);

    static Play Begin(int level)
    {
        Play play = Play.Game("grape-sorting");
        play.Until(() => Scenes.Find<TV2_GrapeManager>() is { IsPlaying: true } && TV2_GrapeManager.Level == level, seconds: 300, meanwhile: play.Fairly);
        return play;
    }

    static void Bring(Play play, string kind, Vector2 place)
    {
        SceneObject? Riding() => Scenes.FindAll<TV2_Item>().Select(item => item.Object)
            .FirstOrDefault(it => it.Name.StartsWith(kind, StringComparison.Ordinal) && MathF.Abs(it.X) < 500);
        play.Until(() => Riding() is not null, seconds: 20);
        play.Drag(Riding()!.WorldPosition + new Vector2(0, 60), place);
        play.Wait(0.4f);
    }
}
