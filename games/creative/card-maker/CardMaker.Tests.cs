using Kelmo.Games.GreetingCards;
using Painting;
using SkiaSharp;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

public sealed class CardMakerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-card").FullName;
    readonly Play play = Play.Game("card-maker");

    public void Dispose()
    {
        play.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_child_makes_a_card_gives_it_to_the_family_and_goes_home()
    {
        play.Until(() => play.Sees("All done!"), seconds: 200, meanwhile: play.Fairly);
        Assert.True(play.Sees("Pictures / Kelmo / My card 1.png"));
        play.Until(() => play.Scene == "GameSelection", seconds: 20, meanwhile: play.Fairly);
        Assert.Null(GameManager.instance);
    }

    [Fact]
    public void Who_changes_their_mind_leaves_without_a_card()
    {
        play.Tap("Leave");
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
    }

    [Fact]
    public void A_card_with_something_on_it_is_left_only_after_a_question()
    {
        Begin();
        SceneObject lion = Take("Drawings", 0);
        play.Tap("Back");
        play.Until(() => play.CanTap("Stay"), seconds: 1);
        play.Tap("Stay");
        play.Wait(0.2f);
        Assert.True(lion.Alive());
        play.Tap("Back");
        play.Until(() => play.CanTap("Go"), seconds: 1);
        play.Tap("Go");
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
    }

    [Fact]
    public void What_was_offered_gives_way_to_what_is_chosen_unless_it_is_coloured()
    {
        Begin();
        play.Wait(0.5f);
        SceneObject offered = GameManager.instance!.selectedDrawing!.Object;
        play.Tap(LastArea(offered));
        Take("Drawings", 3);
        Assert.True(offered.Alive());
        Scenes.Reload();
        play.Frame();
        Begin();
        offered = GameManager.instance!.selectedDrawing!.Object;
        Take("Drawings", 3);
        Assert.False(offered.Alive());
    }

    [Fact]
    public void The_window_closes_at_once_only_while_there_is_nothing_to_lose()
    {
        Begin();
        Assert.True(World.Current.MayClose());
        Take("Drawings", 0);
        for (int i = 0; i < 2; i++)                                   // who stays is asked again later
        {
            Assert.False(World.Current.MayClose());
            play.Wait(0.5f);                                          // the question comes in
            if (i == 0) play.Tap("Stay");
            play.Wait(0.3f);
        }
        Assert.True(World.Current.MayClose());                        // closed a second time
        play.Tap("Go");
        Assert.True(World.Current.IsOver);
    }

    [Fact]
    public void Who_was_asked_at_the_house_can_close_the_window_and_goes_home_later()
    {
        Begin();
        Take("Drawings", 0);
        Assert.False(World.Current.MayClose());
        play.Wait(0.5f);
        play.Tap("Stay");
        play.Wait(0.3f);
        play.Tap("Back");
        play.Until(() => play.CanTap("Go"), seconds: 1);
        Assert.True(World.Current.MayClose());
        play.Tap("Go");
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
        Assert.False(World.Current.IsOver);
    }

    [Fact]
    public void Who_has_coloured_nothing_leaves_without_a_question()
    {
        Begin();
        play.Tap("Back");
        play.Until(() => play.Scene == "GameSelection", seconds: 5);
    }

    [Fact]
    public void Two_messages_and_a_drawing_leave_each_other_room()
    {
        Begin();
        Area[] things = [.. new[] { Take("Drawings", 6), Take("Messages", 3), Take("Messages", 0) }.Select(it => Room.Of(it)).OrderBy(it => it.Middle.Y)];
        Assert.True(things[0].Most.Y < things[1].Least.Y && things[1].Most.Y < things[2].Least.Y);
    }

    [Fact]
    public void Taps_colour_stamp_and_erase_only_what_they_meet()
    {
        Begin();
        SceneObject lion = Take("Drawings", 0), face = LastArea(lion);
        Chunk part = face.Get<Chunk>();
        Pick("Colour", 2);
        Vector2 place = lion.Position;
        play.Drag(face.Get<PaintedArea>().Middle, face.Get<PaintedArea>().Middle + new Vector2(18, 12));        // a small child's tap
        Assert.Equal((CardPalette.Colours[2], (Picture?)null, place), (part.img!.Colour, part.pattern, lion.Position));
        play.Tap("Patterns");
        play.Wait(0.3f);
        Pick("Pattern", 3);
        play.Tap(face);
        Assert.Equal((Paintable.White, CardPictures.Patterns[3]), (part.img.Colour, part.pattern));
        play.Tap("Patterns");
        Pick("Colour", 0);
        play.Tap(face);
        Assert.Null(part.pattern);
        Assert.All(lion.Tree().SelectMany(it => it.Components).OfType<PaintedArea>().Where(area => area != part.img),
            area => Assert.Equal(Paintable.White, area.Colour));

        play.Tap(new Vector2(-280, 280));
        Paintable ground = play.Find<Background>().img;
        Assert.Equal(CardPalette.Colours[0], ground.Colour);
        SceneObject star = Take("Stickers", 0);
        play.Tap("Eraser");
        SKColor[] colours = Colours(lion);
        play.Tap(face);
        Assert.False(lion.Active);
        Assert.True(star.Active);
        play.Tap(new Vector2(-280, 280));
        Assert.Equal(Paintable.White, ground.Colour);
        play.Tap("Undo");                                             // all comes back as it was
        Assert.Equal((CardPalette.Colours[0], false), (ground.Colour, lion.Active));
        play.Tap("Undo");
        Assert.True(lion.Active);
        Assert.Equal(colours, Colours(lion));
        Assert.False(play.CanTap("Undo"));

        static SKColor[] Colours(SceneObject drawing) => [.. drawing.Tree().SelectMany(it => it.Components).OfType<PaintedArea>().Select(area => area.Colour)];
    }

    [Fact]
    public void What_is_dragged_comes_to_the_front_and_nothing_is_painted_until_a_colour_is_picked_again()
    {
        Begin();
        SceneObject butterfly = Take("Drawings", 5), face = LastArea(butterfly), heart = Take("Drawings", 3);
        heart.Position = new Vector2(-200, 200);
        play.Drag(butterfly.Position, new Vector2(100, -100));         // by its thin body, which has no area of its own
        Assert.Same(butterfly, play.Find<GameManager>().paper.Children[^1]);
        Assert.Equal(new Vector2(100, -100), butterfly.Position);
        play.Tap(face);
        Assert.Equal(Paintable.White, face.Get<Chunk>().img!.Colour);
        Assert.NotNull(Scenes.Find("Choose a colour"));               // a hand shows what is missing
        play.Drag(new Vector2(100, -100), new Vector2(600, 0));
        play.Wait(0.5f);
        Assert.InRange(butterfly.X, 200, 300);                        // comes back onto the paper
    }

    /// <summary>The second finger passes the line's end where angles jump from 180 to -180.</summary>
    [Fact]
    public void Two_fingers_enlarge_and_turn_what_was_chosen_last()
    {
        Begin();
        SceneObject heart = Take("Drawings", 3);
        play.Down(new Vector2(0, 0));
        play.Down(new Vector2(100, 3), finger: 1);
        play.Frame();
        play.Move(new Vector2(200, -6), finger: 1);
        play.Frame();
        Assert.InRange(heart.Scale.X, 1.14f, 1.16f);
        Assert.InRange(heart.Angle, -4, -3);
        play.Up(1);
        play.Frame();
        play.Frame();
        Assert.Equal(STATE.REDIMENSIONANDO, GameManager.instance!.state);
        play.Up();
        play.Frame();
        play.Frame();
        Assert.Equal(STATE.ESPERANDO, GameManager.instance.state);
    }

    /// <summary>Else it vanishes, and comes back upside down. A mouse has its wheel for it.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void However_often_it_is_pinched_a_drawing_can_still_be_seen(bool byWheel)
    {
        Begin();
        SceneObject heart = Take("Drawings", 3);
        for (int i = 0; i < 6; i++)
        {
            if (byWheel) World.Current.Input.TurnWheel(-4);
            else Pinch();
            play.Frame();
        }
        Assert.Equal(new Vector2(0.3f), heart.Scale);

        void Pinch()
        {
            play.Down(new Vector2(-150, 0));
            play.Down(new Vector2(150, 0), finger: 1);
            play.Frame();
            play.Move(new Vector2(-130, 0), finger: 1);
            play.Frame();
            play.Up(1);
            play.Up();
            play.Frame();
        }
    }

    [Fact]
    public void The_family_gets_a_square_picture_of_the_card_alone_and_each_card_has_its_own_file()
    {
        UserFiles.KeepIn(folder);
        Begin();
        Pick("Colour", 6);
        play.Tap(new Vector2(-280, 280));
        for (int i = 1; i <= 2; i++)
        {
            play.Tap("Give");
            play.Until(() => play.Sees($"My card {i}.png"), seconds: 1);
            play.Wait(0.6f);
            play.Tap("Next");
            play.Wait(0.2f);
        }
        byte[] png = File.ReadAllBytes(Path.Combine(folder, "pictures", "My card 2.png"));
        Assert.Equal(png, File.ReadAllBytes(Path.Combine(folder, "screenshot.png")));
        const int ColourType = 25, WithoutAlpha = 2;
        Assert.Equal(WithoutAlpha, png[ColourType]);
        Picture picture = Photo.Read(png);
        Assert.Equal(new Vector2(600), picture.Size);
        Assert.Equal(CardPalette.Colours[6], picture.ColourAt(-250, -250));
        Assert.Equal(CardPalette.Colours[6], picture.ColourAt(-290, 0));
        Assert.Equal(Paintable.White, picture.ColourAt(-300, -300));             // the paper's round corner lies on white
    }

    [Fact]
    public void The_helping_hand_is_not_on_the_card()
    {
        Begin();
        Take("Drawings", 3);
        play.Wait(2);
        SceneObject hands = Scenes.Find("Colour it")!.Parent!;
        hands.Active = false;
        byte[] alone = Photo.Take(Area.Of(new Vector2(600)));
        hands.Active = true;
        play.Wait(1);
        Printer printer = play.Find<Printer>();
        printer.CaptureRect();
        play.Frame();
        Assert.Equal(alone, printer.Taken);
    }

    [Fact]
    public void A_full_disk_leaves_the_card_as_it_was()
    {
        string file = Path.Combine(folder, "no folder");
        File.WriteAllText(file, "");
        UserFiles.KeepIn(file);
        Begin();
        play.Tap("Give");
        play.Until(() => play.Sees(Texts.Get("picture-lost")), seconds: 1);
        play.Wait(0.6f);
        play.Tap("Option");
        play.Wait(1);
        Assert.True(play.CanTap("Give"));
        Assert.True(Scenes.Find("Background2") is not null && Scenes.Find("White Bg") is null && Scenes.Find("Logo") is null);
    }

    [Fact]
    public void A_card_can_be_given_though_the_program_s_own_folder_takes_nothing()
    {
        string file = Path.Combine(folder, "no folder");
        File.WriteAllText(file, "");
        UserFiles.KeepIn(file, picturesIn: folder);
        Begin();
        play.Tap("Give");
        play.Until(() => play.Sees("My card 1.png"), seconds: 1);
        Assert.True(File.Exists(Path.Combine(folder, "My card 1.png")));
    }

    [Fact]
    public void Only_parents_learn_where_the_file_is()
    {
        Begin();
        play.Tap("For parents");
        play.Until(() => play.CanTap("Close"), seconds: 3);
        Assert.NotNull(GameManager.instance);
        play.Tap("Close");
        play.Until(() => play.CanTap("Give"), seconds: 3);
        Assert.False(play.Sees("screenshot.png"));
    }

    [Fact]
    public void Mute_lasts_until_somebody_wants_sound_again()
    {
        Begin();
        play.Tap("Sound");
        Assert.Equal((0, 0, 0), (SoundManager.sfxVolume, SoundManager.musicVolume, World.Current.Mixer.Volume));
        Scenes.Reload();
        play.Frame();
        play.Frame();
        Assert.True(play.Find<SoundToggle>().IsOn);
        Begin();
        play.Tap("Sound");
        Assert.Equal((1, 1), (SoundManager.sfxVolume, SoundManager.musicVolume));
    }

    [Fact]
    public void A_sound_finds_a_channel_even_when_all_are_taken()
    {
        Begin();
        play.Wait(3);
        SoundManager sounds = SoundManager.instance!;
        for (int i = 0; i < 6; i++) SoundManager.PlaySound("apagar");
        Assert.Equal(6, sounds.soundSources.Count);
        Assert.True(SoundManager.IsPlaying("apagar"));
        play.Wait(3);
        SoundManager.PlaySound("click");
        Assert.Equal(6, sounds.soundSources.Count);
    }

    void Begin()
    {
        play.Wait(0.6f);                                              // the panel has come in
        play.Tap("Play");
        play.Wait(0.2f);
    }

    void Pick(string tool, int number) => play.Tap(Scenes.Objects().Where(it => it.Name == tool).ElementAt(number));

    /// <summary>Takes something out of a catalogue.</summary>
    SceneObject Take(string shelf, int number)
    {
        play.Tap(shelf);
        play.Wait(0.5f);
        Pick("Entry", number);
        play.Wait(0.6f);
        return GameManager.instance!.selectedDrawing!.Object;
    }

    /// <summary>The foremost one whose middle can be tapped.</summary>
    SceneObject LastArea(SceneObject drawing) => drawing.Tree().Last(it => it.Name == "Area" && play.CanTap(it));
}
