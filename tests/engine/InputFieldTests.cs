/*
 * Checks typing into an InputField: the caret, selection and clipboard, limits on the text, and
 * which keys still reach the game. Tap, Press and Type feed the bench's Input and then run frames,
 * so the field has dealt with the input before a test reads its Text. A field takes text only once
 * it is selected, by a tap, by Tab or by Select, so each test does that first.
 */
using SkiaSharp;

namespace Kelmo.Tests.Engine;

public sealed class InputFieldTests
{
    /// <summary>
    /// The barest field that can be tested: it draws nothing, but its bounds of 220 by 50 around
    /// the middle let taps hit it. With a list given, each change of the text is added there.
    /// </summary>
    sealed class Line(List<string>? told = null) : InputField(new TextStyle(30, SKColors.Black), 200)
    {
        public override IEnumerable<Picture> Pictures => [];
        public override SKRect Bounds => new(-110, -25, 110, 25);
        public override void Draw(Painter painter) { }
        protected override void OnEnabled() => OnChange = told is null ? null : told.Add;
    }

    static void Tap(Bench bench, float x, float y)
    {
        bench.World.Input.PointerDown(new Vector2(x, y));
        bench.World.Input.PointerUp(new Vector2(x, y));
        bench.Frames(2);
    }

    /// <summary>
    /// All keys go down before the first comes up, so Control and a letter given together arrive as
    /// one shortcut. Separate calls are separate strokes.
    /// </summary>
    static void Press(Bench bench, params Key[] keys)
    {
        foreach (Key key in keys) bench.World.Input.KeyDown(key);
        foreach (Key key in keys) bench.World.Input.KeyUp(key);
        bench.Frames(2);
    }

    static void Type(Bench bench, string text)
    {
        bench.World.Input.Type(text);
        bench.Frames(1);
    }

    [Fact]
    public void A_parent_fills_in_a_form_with_the_keyboard()
    {
        var told = new List<string>();
        int sent = 0;
        Line name = new(told), password = new() { IsMasked = true, OnSend = () => sent++ };
        using var bench = new Bench(new Canvas { new SceneObject("Name", at: (0, 50)) { name }, new SceneObject("Password", at: (0, -50)) { password } });
        Type(bench, "x");
        Assert.Equal("", name.Text);                                   // nobody has begun to write
        Tap(bench, 0, 50);
        Type(bench, "João");
        Type(bench, " Muñoz");
        Press(bench, Key.Home);
        Press(bench, Key.Delete);
        Type(bench, "j");
        Press(bench, Key.End);
        Press(bench, Key.Backspace);
        Assert.Equal("joão Muño", name.Text);
        // One entry for each change: a piece typed in one go counts once, and Home and End, which
        // only move the caret, add nothing.
        Assert.Equal(["João", "João Muñoz", "oão Muñoz", "joão Muñoz", "joão Muño"], told);
        Press(bench, Key.Tab);
        Type(bench, "segredo");
        Press(bench, Key.Enter);
        Assert.Equal(("segredo", 1), (password.Text, sent));
        Assert.DoesNotContain("segredo", Scenes.FindAll<Label>().Select(label => label.Text));
        // The password is the last field, so Tab goes round to the first.
        Press(bench, Key.Tab);
        Assert.True(name.IsSelected);
    }

    [Fact]
    public void Selected_words_are_copied_and_replaced_but_no_password_gets_out()
    {
        Line name = new(), password = new() { IsMasked = true };
        using var bench = new Bench(new Canvas { new SceneObject("Name", at: (0, 50)) { name }, new SceneObject("Password", at: (0, -50)) { password } });
        name.SetQuietly("ana@example.org");
        name.Select();
        Press(bench, Key.Control, Key.A);
        Press(bench, Key.Control, Key.C);
        Type(bench, "b");
        Assert.Equal("b", name.Text);
        password.SetQuietly("segredo");
        password.Select();
        Press(bench, Key.Control, Key.A);
        // Cutting from a masked field must neither change its text nor touch the clipboard. The
        // paste that follows shows both: it brings the address copied before, and it replaces the
        // whole word, which is still selected.
        Press(bench, Key.Control, Key.X);
        Assert.Equal("segredo", password.Text);
        Press(bench, Key.Control, Key.V);
        Assert.Equal("ana@example.org", password.Text);
    }

    [Fact]
    public void What_is_not_allowed_or_too_long_is_left_out()
    {
        var age = new Line { Accepts = char.IsDigit, MostLetters = 2 };
        using var bench = new Bench(new SceneObject("Age") { age });
        age.Select();
        Type(bench, "a1\n");
        // The letter and the line break were refused, so "1" is there and one place is left. It
        // takes the 2, and 3 and 4 are dropped.
        Type(bench, "234");
        Assert.Equal("12", age.Text);
    }

    /// <summary>A fish is two chars, a family is eight, an accent that was typed by itself is one more.</summary>
    [Fact]
    public void Letters_of_several_chars_stay_whole()
    {
        var name = new Line { MostLetters = 6 };
        using var bench = new Bench(new SceneObject("Name") { name });
        name.Select();
        // Counted as a reader sees them, these are seven letters: three plain ones, fish, family,
        // the accented e and a second fish. Six are allowed, so the last is left out.
        Type(bench, "Ana🐟👨‍👩‍👧e\u0301🐟");
        Assert.Equal("Ana🐟👨‍👩‍👧e\u0301", name.Text);
        // Backspace takes the e together with its accent. Left then steps over the whole family,
        // and the next Backspace takes the fish before it.
        Press(bench, Key.Backspace);
        Press(bench, Key.Left);
        Press(bench, Key.Backspace);
        Assert.Equal("Ana👨‍👩‍👧", name.Text);
        Press(bench, Key.Right);
        Type(bench, "b");
        // Two steps to the left pass the "b" and the family, so Delete takes the family as one
        // letter.
        Press(bench, Key.Left);
        Press(bench, Key.Left);
        Press(bench, Key.Delete);
        Assert.Equal("Anab", name.Text);
    }

    /// <summary>A name with a "w" must not win the game, nor a blank make somebody jump.</summary>
    [Fact]
    public void Games_get_no_keys_while_somebody_writes()
    {
        var line = new Line();
        using var bench = new Bench(new SceneObject("Name") { line });
        line.Select();
        bench.World.Input.KeyDown(Key.W);
        // Hands the keys on without running a frame, so that Input can be asked about this very
        // press.
        bench.World.Input.Deliver();
        Assert.False(Input.Pressed(Key.W) || Input.AnythingPressed);
        Tap(bench, 400, 0);
        Assert.False(line.IsSelected);
        bench.World.Input.KeyDown(Key.Space);
        bench.World.Input.Deliver();
        Assert.True(Input.Pressed(Key.Space));
    }

    [Fact]
    public void Escape_leads_back_at_once_unless_something_would_be_lost()
    {
        Line name = new(), age = new();
        using var bench = new Bench(new SceneObject("Name") { name }, new SceneObject("Age") { age });
        // Presses Escape in the given field and tells whether the game hears it too. The key is
        // let go and a step is run before the return, so the next call begins with a fresh press.
        // Either way the field must have lost its selection.
        bool Leads(Line from)
        {
            from.Select();
            bench.World.Input.KeyDown(Key.Escape);
            bench.World.Input.Deliver();
            bool leads = Input.Pressed(Key.Escape);
            bench.World.Input.KeyUp(Key.Escape);
            bench.World.Step();
            Assert.False(from.IsSelected);
            return leads;
        }
        Assert.True(Leads(age));
        name.Select();
        Type(bench, "Ana");
        // The age is still empty, but the name now holds text. A filled field elsewhere in the
        // scene is enough to keep Escape from the game.
        Assert.False(Leads(age));
    }

    [Fact]
    public void The_caret_stays_in_sight_of_a_long_text_and_goes_where_one_taps()
    {
        var line = new Line();
        using var bench = new Bench(new SceneObject("Name") { line });
        line.Select();
        Type(bench, "Nabucodonosor, rei da Babilonia");
        float caret = line.Object.Tree().Single(o => o.Name == "Caret").X;
        // The field is 200 wide, so its right edge is at 100. The long text has to shift to the
        // left to keep the caret there.
        Assert.InRange(caret, 90, 102);
        Tap(bench, -99, 0);
        Type(bench, "|");
        // The tap is at the left edge, but the beginning of the text is out of sight. The mark
        // must land at the first letters in view, not at 0.
        Assert.InRange(line.Text.IndexOf('|'), 10, 25);
    }
}
