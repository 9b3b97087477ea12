/*
 * Shows the pieces of the interface, at rest and in use. Sheets hold single pictures; screens hold
 * scenes with buttons, panels, fields and bars, where One puts a piece in its place. The callbacks
 * given here are empty, so a press starts nothing. The static constructor fills the two sheets
 * that follow an enum or a list, and the third is filled where it is declared. Some scenes call a
 * method on a piece after adding it, to show it in the midst of use.
 */
namespace Art.Gallery;

static class InterfaceSheets
{
    static readonly Sheet icons = new("icons", 100, 100, columns: 10);

    static readonly Sheet pieces = new("interface-pieces", 200, 200)
    {
        { "Heart", Ui.Heart }, { "Lost heart", Ui.LostHeart }, { "Star", Ui.Star }, { "Empty star", Ui.EmptyStar },
        { "Flying star", Bursts.Star }, { "Flying drop", Bursts.Drop }, { "Badge", Ui.Badge("3") },
        { "Right", Ui.Right }, { "Wrong", Ui.Wrong },
        { "pt", Ui.Language("pt") }, { "en", Ui.Language("en") }, { "es", Ui.Language("es") },
        { "de", Ui.Language("de") }, { "ja", Ui.Language("ja") }, { "zh", Ui.Language("zh") }, { "ar", Ui.Language("ar") },
        { "Seal", Ui.Seal(Icon.Child, Apricot, 46) },
        { "Card", Cards.Face(Animals.Sheep.Standing, "Sheep") }, { "Card's back", Cards.Back }, { "Another back", Cards.BackOf(Plum) }, { "Framed", Ui.Framed(Scenery.Hills, 260, 180) },
        { "Tile", Tiles.Of("A", Apricot) }, { "Place", Tiles.Place() }, { "Ribbon", Ui.Ribbon("Noah", Coral) },
    };

    static readonly Sheet colours = new("signed-colours", 100, 100, columns: 9);

    static readonly Screen buttons = new("interface-buttons", scene =>
    {
        // This list hides the sheet of the same name within the scene. Colours and signs are
        // paired by index, twelve of each; a colour without a sign would throw.
        SKColor[] colours = [Olive, Lake, Apricot, Pomegranate, Denim, Plum, Clay, Coral, Sun, Lilac, Mint, Milk];
        Icon[] signs = [Icon.Next, Icon.Back, Icon.Pause, Icon.Close, Icon.Up, Icon.Sound, Icon.Settings, Icon.Heart, Icon.Star, Icon.Music, Icon.Child, Icon.Map];
        for (int i = 0; i < colours.Length; i++)
        {
            // Twelve buttons 104 apart are centred: the first at -572, the last at 11 * 104 - 572
            // = 572.
            scene.Add(One((i * 104 - 572, 290), new RoundButton(signs[i], colours[i], Nothing)));
            // Every second button is switched off, so the smaller row shows both states.
            scene.Add(One((i * 104 - 572, 180), new RoundButton(signs[i], colours[i], Nothing, 34) { Interactable = i % 2 == 0 }));
        }
        // Short, long and switched-off buttons together; the longest text gets a limit of 440
        // through most. Plates and hearts take their own place and go in without One.
        scene.Add(
            One((-480, 70), new PillButton("Play", Olive, Nothing, Icon.Play)), One((-290, 70), new PillButton("Next", Lake, Nothing, Icon.Next, 62)),
            One((10, 70), new PillButton("Empezar de nuevo", Apricot, Nothing, Icon.Replay)),
            One((430, 60), new PillButton("Quero ouvir a história inteira mais uma vez desde o começo", Lilac, Nothing, most: 440)),
            One((-460, -40), new PillButton("Switched off", Olive, Nothing, Icon.Play) { Interactable = false }),
            One((-80, -180), new CardButton(Animals.Sheep.Standing, "The lost sheep", Sky, Nothing)),
            new Plate(Icon.Clock, new Label("1:25", Plate.Style), (150, -70)), new Plate(Icon.Star, new Label("12/50", Plate.Style), (330, -70)),
            new Plate(Icon.Heart, new Label("3", Plate.Style), (500, -70), 130), new Plate(Icon.Key, new Label("2", Plate.Style), (150, -150), 130),
            new HeartRow(3, (330, -150)),
            One((260, -300), new PointingArrow()), One((400, -230), new PointingHand(new Vector2(400, -230))));
    }, seconds: 0.6f);

    static readonly Screen panels = new("interface-panels", scene => scene.Add(
        new Prop(Scenery.Hills),
        One((-320, 150), new Panel(520, 200, "The Good Shepherd",
            text: "The shepherd looks for the sheep that is lost. Will you help him find it? He has a hundred sheep and knows every one of them by its name.")),
        One((330, 200), new Panel(200, 200, "O Bom Pastor e a ovelha", Lake)),
        new SpeechBubble("Peace be with you!", (-400, -180)),
        new SpeechBubble("Have you seen my little white sheep? She was here this morning.", (220, -50), Tail.Right, name: "Shepherd", face: Animals.Sheep.Standing),
        new SpeechBubble("Yes!", (10, -230), Tail.UpRight)));

    /// <summary>
    /// The third one is given its own things to show, and its person stands at Why.Ground; the
    /// other two use what Why offers.
    /// </summary>
    static readonly Screen why = new("interface-why", scene => scene.Add(
        One((-320, 170), new Why(Why.Hearts)), One((320, 170), new Why(Why.Time, Cast.David)),
        One((0, -170), new Why(Why.Bag, new Prop(Scenery.Babel, scale: 0.5f), new Person(Cast.Grandfather, at: (150, Why.Ground), scale: 1.2f, Gesture.Sad)))), seconds: 1);

    static readonly Screen counting = new("interface-counting", scene =>
    {
        // Kept in a variable because FindNext is called on it below, once it is in the scene.
        var animals = new FoundRow(new Animal[] { Animals.Lion, Animals.Donkey, Animals.Dove }.Select(animal => Ui.Centred(animal.Head, 64)), at: (-300, 60));
        Picture fish = Animals.OrangeFish.Standing;
        // The three tallies differ in their goal: 3 of 10 is under way, 3 of 3 has reached it, and
        // 12 has none.
        scene.Add(
            new Tally(fish, at: (0, 60), goal: 10) { Count = 3 }, new Tally(fish, at: (200, 60), goal: 3) { Count = 3 }, new Tally(Pen.Draw(Things.Coin), at: (400, 60)) { Count = 12 }, animals,
            new PaperRoll((0, -190)) { One((0, 0), new Label("Once there was a sheep that liked to go for walks.", Ui.Reading(740, 36))) });
        animals.FindNext();
    });

    static readonly Screen talk = new("interface-talk", scene =>
    {
        var box = new TalkBox(Nothing);
        scene.Add(new Prop(Scenery.Hills), new Canvas { box });
        // Spoken only when the box is in its canvas and the canvas in the scene.
        box.Say("Professor", "A shepherd has a hundred sheep, and one is lost. What does he do?");
    });

    static readonly Screen switches = new("interface-switches", scene =>
    {
        PictureTab[] cards = [new(Ui.Language("pt"), "Português"), new(Ui.Language("en"), "English"), new(Ui.Language("es"), "Español")];
        // Made for what its constructor does with the cards, so the result is thrown away. The
        // cards themselves go into the scene one by one, at -440, -220 and 0.
        _ = new Choice(cards, _ => { }, 2);
        for (int i = 0; i < 3; i++) scene.Add(One((i * 220 - 440, 60), cards[i]));
        // Switches and sliders call back with a value, so they get an empty lambda instead of
        // Nothing. The bars show a middle, a nearly empty and a full state.
        scene.Add(
            One((-20, -120), new SignSwitch(Icon.Sound, Icon.SoundOff, Plum, _ => { })), One((100, -120), new SignSwitch(Icon.Sound, Icon.SoundOff, Plum, _ => { }, false)),
            One((360, 60), new ToySlider(_ => { }, 0.35f)), One((360, -40), new ToySlider(_ => { }, 0.8f, colour: Olive)),
            new ProgressBar((360, -140), value: 0.62f), new ProgressBar((360, -210), colour: Coral, value: 0.1f), new ProgressBar((360, -280), colour: Meadow, value: 1));
    });

    static readonly Screen steering = new("interface-steering", scene => scene.Add(
        One((-430, 150), new SteerCross()), One((0, 150), new SteerCross(Steers.AnyWay)), One((-430, -200), new SteerCross(Steers.Aside)), One((430, 50), new SteerCross(Steers.Upright))));

    static readonly Screen forms = new("interface-forms", scene =>
    {
        var name = new PaperField(hint: "Your name", icon: Icon.User);
        // Nine buttons in rows of 90 need about 810, more than the 420 of the view, so there is
        // something to scroll.
        var books = new SceneObject("Books")
        {
            new Grid(1, 300, 90),
            Enumerable.Range(1, 9).Select(i => One(default, new PillButton($"Story {i}", i % 2 == 0 ? Lilac : Apricot, Nothing, height: 62, least: 300))),
        };
        // books is handed to the view and also added beside it under Shelf, so it has to exist
        // before both.
        var shelf = new ScrollView(380, 420, books) { Horizontal = false, Margin = 10 };
        scene.Add(
            One((0, 0), new Panel(1160, 640, "New profile", Lake)),
            One((-270, 190), name), One((-270, 100), new PaperField(icon: Icon.Lock) { IsMasked = true, Text = "secret" }), One((-270, 10), new PaperField(300)),
            new SceneObject("Shelf", at: (290, -10)) { shelf, books });
        scene.Add(new Prop(Portraits.Round(Cast.Kiro, Sky), at: (-20, -120)), new Prop(Portraits.Round(Cast.Nuva, Mint), at: (-20, -250)));
        // Only after the field is in the scene: it is selected first, then filled.
        name.Select();
        name.Text = "João";
    });

    static InterfaceSheets()
    {
        // icon is new in each round, so a drawing that runs later still gets its own sign.
        foreach (Icon icon in Enum.GetValues<Icon>()) icons.Add(icon.ToString(), pen => Icons.Draw(pen, icon, Cocoa, Clear(Plum, 0.3f)));
        foreach (SignedColour it in SignedColour.All) colours.Add(it.Name, it.Spot(40));
    }

    /// <summary>
    /// Gives a component a place by wrapping it in an object. The overload below does the same for
    /// an object, whose own place then counts from the wrapper.
    /// </summary>
    static SceneObject One(Place at, Component piece) => new("Piece", at) { piece };

    static SceneObject One(Place at, SceneObject piece) => new("Piece", at) { piece };

    static void Nothing() { }
}
