using Dravon.UI;

namespace Kelmo.Tests.App;

/// <summary>From the first tap to the map, by small hands and by a parent without a mouse.</summary>
public sealed class FirstMinuteTests
{
    [Theory]
    [InlineData(0.35f, 3)]
    [InlineData(0.35f, 8)]
    [InlineData(0.6f, 3)]
    [InlineData(0.9f, 3)]
    [InlineData(1.6f, 5)]
    [InlineData(2.3f, 4)]
    public void Whoever_taps_on_where_the_green_button_was_chooses_no_age(float apart, int taps)
    {
        foreach (Vector2 beside in new Vector2[] { new(-70, 0), new(70, 0), new(0, 90) })
        {
            using Play play = Play.Start();
            play.Wait(2.5f);
            Vector2 place = play.PlaceOf("Enter") + beside;
            for (int i = 0; i < taps; i++)
            {
                play.Tap(place);
                play.Wait(apart);
            }
            Assert.Equal(("SelectAccount", 0), (play.Scene, AppController.USER_AGE));
            play.Until(() => play.CanTap("Age 6"), seconds: 4);       // and who has looked can choose
            play.Tap("Age 6");
            Assert.Equal(3, AppController.USER_AGE);
        }
    }

    /// <summary>By itself the screen comes to a family that is known; there is no last tap then, and the mouse may lie on a card.</summary>
    [Theory]
    [InlineData(false, 1, "Age 4")]
    [InlineData(false, 2, "Age 6")]
    [InlineData(true, 1, "Age 4")]
    [InlineData(true, 0.5f, "Age 2")]
    public void Who_knows_the_screen_and_taps_at_once_is_heard_within_a_moment(bool enters, float apart, string card)
    {
        using Play play = Play.Start(prepare: () => { if (!enters) Preferences.SetInt("entered", 1); });
        if (enters)
        {
            play.Wait(1);
            play.Tap("Enter");
        }
        play.Until(() => play.Scene == "SelectAccount" && Scenes.Find(card) is not null, seconds: 6);
        Vector2 place = Camera.ToScreen(Scenes.Find(card)!.WorldPosition) + new Vector2(0, 120);
        play.Move(place);
        float waited = 0;
        for (; AppController.USER_AGE == 0 && waited < 10; waited += apart)
        {
            play.Wait(apart);
            play.Tap(place);
        }
        Assert.InRange(waited, 0, 4);
    }

    /// <summary>A finger comes from nowhere, and a quick mouse nearly so.</summary>
    [Fact]
    public void The_first_touch_counts_once_the_question_has_been_asked()
    {
        using Play play = Play.Start();
        play.Wait(1);
        play.Tap("Enter");
        play.Until(() => play.Scene == "SelectAccount", seconds: 3);
        play.Wait(2.2f);
        play.Tap("Age 4");
        Assert.Equal(2, AppController.USER_AGE);
    }

    [Fact]
    public void Friends_and_their_neighbours_answer_a_tap_and_lead_nowhere()
    {
        using Play play = Play.Start();
        play.Wait(1);
        foreach (string name in new[] { "Kiro", "Nuva", "Miriam", "House", "Lamb" })
        {
            SceneObject it = Scenes.Find(name)!;
            byte[] before = play.Paint(320, 180);
            play.Tap(it);
            play.Wait(0.2f);
            Assert.NotEqual(before, play.Paint(320, 180));
            play.Wait(0.4f);
        }
        Assert.Equal("MenuAndroid", play.Scene);
    }

    [Fact]
    public void A_parent_finds_the_way_with_keys_alone()
    {
        using Play play = Play.Start();
        play.Wait(1);
        Reach("Parents");
        play.Press(Key.Enter);
        play.Wait(0.5f);
        Reach("forgot-password");
        play.Press(Key.Enter);
        play.Wait(0.5f);
        play.Press(Key.Tab);                                          // from the line to its button
        play.Press(Key.Enter);
        play.Until(() => PopupModal._isOpen && play.CanTap("OK"), 3);
        play.Press(Key.Tab);
        play.Press(Key.Enter);
        play.Until(() => !PopupModal._isOpen, 3);
        play.Press(Key.Tab);
        play.Type("ana@example.org");                                 // back on the sheet
        Assert.True(play.Sees("ana@example.org"));
        Assert.Equal("MenuAndroid", play.Scene);

        void Reach(string name)
        {
            for (int i = 0; i < 12; i++)
            {
                play.Press(Key.Tab);
                if (Scenes.Find<KeyFocus>()!.Now?.Name == name || Scenes.Find<KeyFocus>()!.Now?.Parent?.Name == name) return;
            }
            Assert.Fail($"Tab never comes to {name}");
        }
    }

    /// <summary>The sheep have no words, so the colours alone must do, for every eye.</summary>
    [Fact]
    public void The_gate_never_asks_for_two_colours_that_some_eyes_take_for_one()
    {
        using Play play = Play.Program();
        var asked = new HashSet<string>();
        for (int i = 0; i < 60; i++)
        {
            ParentalController.Show(null);
            play.Wait(0.1f);
            string question = Scenes.Find("Question")!.Get<Label>().Text;
            foreach (string colour in question.Split(", ")) asked.Add(colour);
            Assert.False(question.Contains("Red") && question.Contains("Green"), question);
            Assert.False(question.Contains("Brown") && (question.Contains("Red") || question.Contains("Green")), question);
            Assert.Equal("", string.Concat(Scenes.FindAll<ParentalItem>().SelectMany(item => item.Object.Components.OfType<IReadable>()).Select(it => it.Text)));
            play.Press(Key.Escape);
            play.Wait(0.1f);
        }
        Assert.Equal(9, asked.Count);
    }

    /// <summary>A child that taps on and on would soon hit three of four.</summary>
    [Fact]
    public void After_a_mistake_the_gate_asks_for_any_of_the_nine_colours()
    {
        using Play play = Play.Program();
        ParentalController.Show(null);
        var asked = new HashSet<string>();
        for (int i = 0; i < 40; i++)
        {
            play.Wait(1.2f);
            string[] question = Scenes.Find("Question")!.Get<Label>().Text.Split(", ");
            if (i > 0) asked.UnionWith(question);
            play.Tap(Scenes.FindAll<ParentalItem>().First(item => !question.Contains(Texts.Get("Colors/" + item.ItemKey))).Object);
        }
        Assert.Equal(9, asked.Count);
    }
}
