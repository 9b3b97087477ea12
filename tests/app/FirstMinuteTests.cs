/*
 * Goes through the start of the program as a family does: the entrance, the choice of an age and
 * the gate for parents. Tests of the entrance use Play.Start and tap or press keys from there;
 * tests of the gate use Play.Program and open it with ParentalController.Show. The gate's
 * questions are drawn by chance, so these tests ask many times and gather the colours, or go on
 * until the one they need comes up.
 */
using Dravon.UI;

namespace Kelmo.Tests.App;

/// <summary>From the first tap to the map, by small hands and by a parent without a mouse.</summary>
public sealed class FirstMinuteTests
{
    /// <summary>
    /// Seconds between taps, number of taps and, in the last row, an upright window. Eight taps
    /// 0.35 apart go on for 2.8 seconds, four taps 2.3 apart for 9.2.
    /// </summary>
    [Theory]
    [InlineData(0.35f, 8)]
    [InlineData(0.9f, 3)]
    [InlineData(2.3f, 4)]
    [InlineData(0.35f, 8, 720, 1280)]
    public void Whoever_taps_on_where_the_green_button_was_chooses_no_age(float apart, int taps, int width = 1280, int height = 720)
    {
        // Four spots around the middle of the button, each with a program of its own, because a
        // different age may come to lie under each of them.
        foreach (Vector2 beside in new Vector2[] { new(-130, 0), new(130, 0), new(0, 120), new(0, -90) })
        {
            using Play play = Play.Start();
            play.Resize(width, height);
            play.Wait(2.5f);
            Vector2 place = play.PlaceOf("Enter") + beside;
            for (int i = 0; i < taps; i++)
            {
                play.Tap(place);
                play.Wait(apart);
            }
            // The scene shows that a tap has entered, and age 0 that none of the later ones has
            // chosen.
            Assert.Equal(("SelectAccount", 0), (play.Scene, AppController.USER_AGE));
            play.Until(() => play.CanTap("Age 6"), seconds: 4);       // and who has looked can choose
            play.Tap("Age 6");
            // The age is kept halved: 6 becomes 3.
            Assert.Equal(3, AppController.USER_AGE);
        }
    }

    /// <summary>By itself the screen comes to a family that is known. Nobody waits for the end of the question.</summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(4, true)]
    [InlineData(6, true)]
    [InlineData(8, true)]
    [InlineData(6, false)]
    [InlineData(6, true, 720, 1280)]
    public void The_first_tap_on_a_child_counts(int age, bool enters, int width = 1280, int height = 720)
    {
        using Play play = Play.Start(prepare: () => { if (!enters) Preferences.SetInt("entered", 1); });
        play.Resize(width, height);
        // With "entered" set beforehand nothing is tapped here, and the screen has to change by
        // itself within the 6 seconds below.
        if (enters)
        {
            play.Wait(1);
            play.Tap("Enter");
        }
        play.Until(() => play.Scene == "SelectAccount", seconds: 6);
        play.Wait(0.6f);                                              // all have popped up
        play.Tap($"Age {age}");
        Assert.Equal(age / 2, AppController.USER_AGE);
    }

    [Fact]
    public void Friends_and_their_neighbours_answer_a_tap_and_lead_nowhere()
    {
        using Play play = Play.Start();
        play.Wait(1);
        foreach (string name in new[] { "Kiro", "Nuva", "Miriam", "House", "Lamb" })
        {
            SceneObject it = Scenes.Find(name)!;
            // A small painting from before the tap is compared with one 0.2 seconds after it; if
            // they were equal, nothing would have answered.
            byte[] before = play.Paint(320, 180);
            play.Tap(it);
            play.Wait(0.2f);
            Assert.NotEqual(before, play.Paint(320, 180));
            play.Wait(0.4f);
        }
        // None of the five taps has left the first screen.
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
        // The sheet's button brings up a message; the keys must now reach its OK and not the sheet
        // behind it.
        play.Until(() => PopupModal._isOpen && play.CanTap("OK"), 3);
        play.Press(Key.Tab);
        play.Press(Key.Enter);
        play.Until(() => !PopupModal._isOpen, 3);
        play.Type("ana@example.org");                                 // back on the sheet, in the line that was empty
        Assert.True(play.Sees("ana@example.org"));
        Assert.Equal("MenuAndroid", play.Scene);

        void Reach(string name)
        {
            // Twelve steps are the limit, so a name that Tab never reaches fails with a message
            // instead of looping on. The parent's name counts too, since the focus may lie on a
            // child of the named object.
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
            // Red, green and brown exclude one another: a question may hold one of them at most.
            Assert.False(question.Contains("Red") && question.Contains("Green"), question);
            Assert.False(question.Contains("Brown") && (question.Contains("Red") || question.Contains("Green")), question);
            // Joins all readable text on the sheep; a single letter there would break the rule
            // that they have no words.
            Assert.Equal("", string.Concat(Scenes.FindAll<ParentalItem>().SelectMany(item => item.Object.Components.OfType<IReadable>()).Select(it => it.Text)));
            play.Press(Key.Escape);
            play.Wait(0.1f);
        }
        // All nine colours must turn up within the 60 questions, so none is kept out for good to
        // avoid the pairs.
        Assert.Equal(9, asked.Count);
    }

    /// <summary>He sees two sheep of the colour that is asked for.</summary>
    [Theory]
    [InlineData("Red", "Green")]
    [InlineData("Green", "Red")]
    [InlineData("Brown", "Red")]
    [InlineData("Orange", "Green")]
    public void A_colour_blind_father_passes_with_either_of_two_that_look_alike_to_him(string asked, string taken)
    {
        using Play play = Play.Program();
        // Stays null until the gate answers, so a gate that never answers fails as well.
        bool? passed = null;
        string[] question = [];
        string Word(string colour) => Texts.Get("Colors/" + colour);
        // Closes the gate and asks anew until the wanted colour is in the question, 200 times at
        // most.
        for (int i = 0; i < 200 && !question.Contains(Word(asked)); i++)
        {
            if (i > 0) play.Press(Key.Escape);
            play.Wait(0.1f);
            ParentalController.Show(answer => passed = answer);
            play.Wait(0.1f);
            question = Scenes.Find("Question")!.Get<Label>().Text.Split(", ");
        }
        play.Wait(1.2f);
        // Taps in the order of the question and swaps one colour only. For "Blue, Red" with red
        // asked and green taken, it would tap blue, then green.
        foreach (string word in question)
            play.Tap(Scenes.FindAll<ParentalItem>().First(item => Word(item.ItemKey) == (word == Word(asked) ? Word(taken) : word)).Object);
        play.Wait(0.5f);
        Assert.True(passed);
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
            // Show is called once, before the loop: after a wrong tap the gate itself must come
            // with the next question.
            play.Wait(1.2f);
            string[] question = Scenes.Find("Question")!.Get<Label>().Text.Split(", ");
            // The first question came before any mistake and is left out.
            if (i > 0) asked.UnionWith(question);
            // Takes a sheep whose colour is not in the question, so the tap is sure to be wrong.
            play.Tap(Scenes.FindAll<ParentalItem>().First(item => !question.Contains(Texts.Get("Colors/" + item.ItemKey))).Object);
        }
        Assert.Equal(9, asked.Count);
    }
}
