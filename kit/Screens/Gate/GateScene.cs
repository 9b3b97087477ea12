using Kelmo;
using Kelmo.Games.Generics;

namespace Dravon.UI;

/// <summary>
/// Nine sheep in nine colours on a board that fits the screen. Under each stands its colour in words: for parents who see
/// red and green alike. Who can't read finds no help in it.
/// </summary>
public static class GateScene
{
    /// <summary>Over the loading screen too: who covers a screen and then asks for a parent waits for the answer.</summary>
    const int Above = 4100;
    const float CardWidth = 144, CardHeight = 164, Gap = 20, Head = 196;

    static readonly IReadOnlyDictionary<string, SKColor> furs = new Dictionary<string, SKColor>
    {
        ["Red"] = Pomegranate, ["Green"] = Olive, ["Blue"] = Denim, ["Black"] = Mix(Night, Cocoa, 0.65f), ["White"] = Milk,
        ["Brown"] = Chestnut, ["Orange"] = Apricot, ["Yellow"] = Sun, ["Pink"] = Mix(Rose, Coral, 0.15f),
    };

    static readonly AudioClip opens = Sounds.Effect("panel-in"), tap = Sounds.Effect("tap"), wrong = Sounds.Effect("wrong");

    public static void Build(Scene scene)
    {
        bool isUpright = Camera.ScreenSize.X < Camera.ScreenSize.Y;
        int[] rows = isUpright ? [3, 3, 3] : [5, 4];
        float width = rows.Max() * (CardWidth + Gap) + 90, height = Head + rows.Length * (CardHeight + Gap) + 34;
        var question = new Label("", Ui.Reading(width - 60, 40) with { Weight = Weight.Bold });
        var places = new SceneObject("Board", at: Place.Top(Head + CardHeight / 2)) { Places(rows) };
        Component gate = Gate(places, question, out Action close);
        scene.Add(new Canvas(order: Above)
        {
            new SceneObject("Curtain") { Ui.Dimmed(0.6f), new TapBeside(close) },
            new SceneObject("Panel")
            {
                new Panel(width, height, Texts.Get("for-parents"), Clay),
                new SceneObject("Task", at: Place.Top(84)) { new Label(Texts.Get("tap-in-order"), Ui.Reading(width - 60, 28)) },
                new SceneObject("Question", at: Place.Top(140)) { question },
                places,
                new SceneObject("Close", at: Place.TopLeft(18, 18)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 44) { Key = Key.Escape } },
            },
            new SceneObject("Gate") { gate, new PlayAtStart(opens) },
        });
    }

    static Component Gate(SceneObject places, Label question, out Action close)
    {
        Dictionary<string, Picture> atlas = furs.ToDictionary(fur => fur.Key, fur => Card(fur.Value, Texts.Get("Colors/" + fur.Key)));
        if (Archived.ParentalController.IsAwaited)
        {
            Archived.ParentalController.IsAwaited = false;
            var older = new Archived.ParentalController
            {
                root = places, _parentalItemAtlas = atlas, m_txtSortedColor = question, m_errorAudio = wrong,
                m_itemModel = new Template(() => Item(image => new Archived.ParentalItem { Image = image, m_button = tap })),
            };
            close = older.Close;
            return older;
        }
        var gate = new ParentalController
        {
            root = places, _parentalItemAtlas = atlas, m_txtSortedColor = question, m_errorAudio = wrong,
            m_itemModel = new Template(() => Item(image => new ParentalItem { Image = image, m_button = tap })),
        };
        close = gate.Close;
        return gate;
    }

    static SceneObject Item(Func<Image, ParentalItem> make)
    {
        var image = new Image { Touchable = true };
        return new SceneObject("Sheep") { image, make(image), new PopIn(seconds: 0.25f) };
    }

    static IEnumerable<SceneObject> Places(int[] rows) =>
        from row in Enumerable.Range(0, rows.Length)
        from column in Enumerable.Range(0, rows[row])
        select new SceneObject("Place", at: ((column - (rows[row] - 1) / 2f) * (CardWidth + Gap), -row * (CardHeight + Gap)));

    static Picture Card(SKColor fur, string word) =>
        Cards.Face((Animals.Sheep with { Fur = fur }).Standing, word, Mix(Sky, Milk, 0.35f), CardWidth, CardHeight);
}
