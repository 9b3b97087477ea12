namespace Kelmo.Games.QuemDisse;

public sealed class WhoSaidItTests
{
    [Fact]
    public void Who_knows_every_speaker_wins()
    {
        using Play play = Play.Game("who-said-it");
        play.Tap("Play");
        play.Until(() => play.Sees("You know them all!"), seconds: 200, meanwhile: play.Fairly);
        play.Celebrate(seconds: 5);
    }

    [Fact]
    public void A_round_has_twelve_lines_and_everybody_says_one()
    {
        using Play play = Begin();
        for (int round = 0; round < 20; round++)
        {
            Content drawn = Content.Read().Draw();
            Assert.Equal((12, 8), (drawn.Lines.Distinct().Count(), drawn.Lines.DistinctBy(line => line.Who).Count()));
        }
        Assert.Equal(12, JDP_UIController.Instance.questions.Count);
    }

    [Fact]
    public void Three_wrong_faces_end_the_round_and_the_next_one_has_three_hearts()
    {
        using Play play = Begin();
        for (int mistake = 1; mistake <= 3; mistake++)
        {
            play.Until(() => JDP_UIController.Instance.Waits, seconds: 9);
            SceneObject[] faces = [.. Scenes.FindAll<JDP_Character>().Select(face => face.Object).Where(face => face.IsActive)];
            play.Tap(faces.First(face => face.Name != $"Face {JDP_UIController.Instance.Speaker}"));
            if (mistake < 3) play.Tap(faces[^1]);                     // taps during the answer don't count
            int speaker = JDP_UIController.Instance.Speaker;
            Assert.Same(JDP_UIController.Instance.gladSprite[speaker], faces.First(face => face.Name == $"Face {speaker}").Find<Image>()!.Picture);
        }
        play.Until(() => play.Sees("So close!"), seconds: 9);
        play.Wait(4);
        Assert.False(JDP_UIController.Instance.Waits);
        play.Tap("Again");
        play.Until(() => JDP_UIController.Instance.Waits, seconds: 4);          // nobody explains it again
        Assert.DoesNotContain(Scenes.Objects(), it => it.Name == "Cross");
    }

    /// <summary>Many tap the play button twice.</summary>
    [Fact]
    public void A_double_tap_at_the_beginning_answers_nothing()
    {
        using Play play = Play.Game("who-said-it");
        play.Tap("Play");
        play.Until(() => JDP_UIController.Instance is { gameplay.Active: true }, seconds: 20, meanwhile: play.ReadOn);
        string other = Scenes.FindAll<JDP_Character>().First(face => face.Object.IsActive && face.ID != JDP_UIController.Instance.Speaker).Object.Name;
        play.Wait(0.2f);
        play.Tap(other);
        Assert.False(JDP_UIController.Instance.HasErred);
        play.Wait(1);
        play.Tap(other);
        Assert.True(JDP_UIController.Instance.HasErred);
    }

    [Fact]
    public void When_the_time_is_up_a_new_record_is_told_first()
    {
        using Play play = Begin();
        play.Until(() => JDP_GameManager.Instance.getRecord() == 1, seconds: 10, meanwhile: play.Fairly);
        play.Until(() => play.Sees("0:00"), seconds: 200);
        Assert.False(play.Sees("A new record!"));
        play.Wait(1.1f);
        Assert.True(play.Sees("A new record!"));
        play.Wait(1);
        play.Tap("Next");
        play.Until(() => play.Sees("Time is up!"), seconds: 1);
    }

    /// <summary>Whoever is quick hears the end of the line all the same, after a mistake too.</summary>
    [Fact]
    public void No_line_is_cut_off_by_the_next_one()
    {
        using Play play = Begin();
        SpokenText voice = JDP_UIController.Instance.questionText.Voice;
        foreach (bool isRight in new[] { true, false })
        {
            voice.Text = "Love one another. Love one another. Love one another. Love one another.";
            double said = Time.Now + voice.Seconds;
            play.Tap(Scenes.FindAll<JDP_Character>().First(face => face.Object.IsActive && (face.ID == JDP_UIController.Instance.Speaker) == isRight).Object);
            play.Until(() => JDP_UIController.Instance.Waits, seconds: 15);
            Assert.True(Time.Now >= said);
        }
    }

    /// <summary>Everybody can be tapped: the faces hop one after the other, and not only the one who said it.</summary>
    [Fact]
    public void The_faces_that_hop_show_what_can_be_tapped_and_not_who_it_was()
    {
        using Play play = Begin();
        play.Until(() => JDP_UIController.Instance is { Waits: true }, seconds: 20, meanwhile: play.Fairly);
        for (int line = 0; line < 3; line++)
        {
            var hopped = new HashSet<SceneObject>();
            play.Until(() =>
            {
                if (Scenes.FindAll<Hops>().FirstOrDefault()?.Now is SceneObject now) hopped.Add(now);
                return hopped.Count == 3;
            }, seconds: 20);
            play.Tap("Skip");
        }
    }

    [Fact]
    public void Each_press_for_another_line_brings_another_one()
    {
        using Play play = Begin();
        for (int i = 0; i < 30; i++)
        {
            string before = JDP_UIController.Instance.questionText.Voice.Text;
            play.Tap("Skip");
            Assert.NotEqual(before, JDP_UIController.Instance.questionText.Voice.Text);
        }
    }

    static Play Begin()
    {
        Play play = Play.Game("who-said-it");
        play.Tap("Play");
        play.Until(() => JDP_UIController.Instance is { Waits: true }, seconds: 20, meanwhile: play.ReadOn);
        return play;
    }
}
