namespace Kelmo.Games.EliasEliseu1;

public sealed class ElijahElishaShapesTests
{
    static EE1_GameManager Game => Scenes.Find<EE1_GameManager>()!;

    /// <summary>Eight seconds for each shape are enough for all three levels.</summary>
    [Fact]
    public void A_slow_child_gets_through_all_levels()
    {
        using Play play = Play.Game("elijah-elisha-shapes");
        play.Until(() => play.Scene == "EE1_Victory", seconds: 400, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(8);
        });
        play.Celebrate(seconds: 20);
    }

    /// <summary>On a wrong outline it would hide what belongs there; beside the road it lies in nobody's way.</summary>
    [Fact]
    public void A_shape_stays_where_it_is_let_go_but_not_on_a_wrong_outline()
    {
        using Play play = Begin();
        SceneObject circle = Scenes.Find("Circle")!, wrong = Outline(1);
        play.Drag(circle, wrong);
        play.Wait(2.5f);
        Assert.True(Game.HasErred && circle.Alive());
        Assert.True(circle.WorldPosition.Y > -20, "The wind has taken it back");
        var aside = new Vector2(-150, 60);
        play.Drag(circle.WorldPosition, aside);
        play.Wait(2.5f);
        Assert.True(Vector2.Distance(aside, circle.WorldPosition) < 20);
        play.Drag(circle, Outline(0));
        play.Wait(0.5f);
        Assert.False(circle.Alive());
        play.Drag(Scenes.Find("Square")!, Outline(0));
        play.Wait(0.5f);
        Assert.Single(Game.correctForms);
    }

    /// <summary>What is in the hand when time is up isn't judged: a lost level can't be won any more.</summary>
    [Fact]
    public void The_first_end_of_a_level_stands()
    {
        using Play play = Begin();
        play.Until(() => Game.correctForms.Count == 2, seconds: 60, meanwhile: play.Fairly);
        SceneObject last = Scenes.FindAll<EE1_FormManager>().Single().Object, goal = last.Get<DragPiece>().Goal!.Object;
        play.Down(last.WorldPosition);
        play.Frame();
        play.Move(goal.WorldPosition);
        play.Until(() => Game.youLosePanel.Active, seconds: 100);
        play.Up();
        play.Wait(1);
        Assert.Equal((2, false), (Game.correctForms.Count, Game.characterMovement.canMove));
    }

    /// <summary>The clock stands still from the last shape on, however little was left.</summary>
    [Fact]
    public void Who_walks_has_won()
    {
        using Play play = Begin();
        play.Until(() => Game.characterMovement.canMove, seconds: 60, meanwhile: play.Fairly);
        Game.timer = 0.01f;
        play.Until(() => play.Scene == "EE1_PreLevel2", seconds: 20);
    }

    [Fact]
    public void The_smallest_have_all_the_time_they_need()
    {
        using Play play = Begin();
        AppController.USER_AGE = (int)AppConstants.Age.two_three;
        play.Tap(Scenes.FindAll<DragPiece>().First().Object);
        play.Wait(100);
        Assert.True(Game is { IsPlaying: true, youLosePanel.Active: false });
    }

    static SceneObject Outline(int number) => Scenes.FindAll<EE1_Droper>().Select(it => it.Object).OrderBy(it => it.X).ElementAt(number);

    static Play Begin()
    {
        Play play = Play.Game("elijah-elisha-shapes");
        play.Until(() => play.Scene == "EE1_Level1" && Game.shouldStartTimer, seconds: 60, meanwhile: () =>
        {
            if (play.Scene != "EE1_Level1") play.Fairly();
        });
        return play;
    }
}
