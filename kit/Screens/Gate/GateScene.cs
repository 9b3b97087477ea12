/*
 * Lays out the gate's scene for an upright or a wide screen and hands its parts to one of two
 * controllers. Build works out the rows and sizes and makes the empty places, then lets Gate
 * choose the controller, because the curtain and the close button need its Close before the canvas
 * is put together. The sheep are copied later by the controller from the template it gets here,
 * one onto each place, in the order in which Places yields them.
 */
using Kelmo;
using Kelmo.Games.Generics;

namespace Dravon.UI;

/// <summary>
/// Nine sheep in nine colours on a board that fits the screen. Only the question has words: a child who can't read could find
/// the one that looks the same.
/// </summary>
public static class GateScene
{
    /// <summary>Over the loading screen too: who covers a screen and then asks for a parent waits for the answer.</summary>
    const int Above = 4100;
    const float Gap = 20;

    /// <summary>
    /// Each colour name on a board needs an entry here, since the controller looks up the sheep's
    /// picture by that name.
    /// </summary>
    static readonly IReadOnlyDictionary<string, SKColor> furs = new Dictionary<string, SKColor>
    {
        ["Red"] = Pomegranate, ["Green"] = Olive, ["Blue"] = Denim, ["Black"] = Mix(Night, Cocoa, 0.65f), ["White"] = Milk,
        ["Brown"] = Chestnut, ["Orange"] = Apricot, ["Yellow"] = Sun, ["Pink"] = Mix(Rose, Coral, 0.15f),
    };

    static readonly AudioClip opens = Sounds.Effect("panel-in"), tap = Sounds.Effect("tap"), wrong = Sounds.Effect("wrong");

    public static void Build(Scene scene)
    {
        int[] rows = Camera.IsUpright ? [3, 3, 3] : [5, 4];
        Vector2 card = Camera.IsUpright ? new(144, 164) : new(176, 176);
        // Upright this gives 3 * (144 + 20) + 90 = 582 by 196 + 3 * (164 + 20) + 34 = 782,
        // otherwise 1070 by 630.
        float width = rows.Max() * (card.X + Gap) + 90, head = Camera.IsUpright ? 196 : 204, height = head + rows.Length * (card.Y + Gap) + 34;
        var question = new Label("", Ui.Reading(width - 60, Camera.IsUpright ? 40 : 54) with { Weight = Weight.Bold });
        var places = new SceneObject("Board", at: Place.Top(head + card.Y / 2)) { Places(rows, card) };
        Component gate = Gate(places, question, card, out Action close);
        scene.Add(new SceneObject("Keys") { new KeyFocus(Sun, Cocoa) });
        scene.Add(new Canvas(order: Above)
        {
            new SceneObject("Curtain") { Ui.Dimmed(0.6f), new TapBeside(close) },
            new SceneObject("Panel")
            {
                new Panel(width, height, Texts.Get("for-parents"), Clay),
                new SceneObject("Task", at: Place.Top(Camera.IsUpright ? 84 : 76)) { new Label(Texts.Get("tap-in-order"), Ui.Reading(width - 60, Camera.IsUpright ? 28 : 36)) },
                new SceneObject("Question", at: Place.Top(140)) { question },
                places,
                new SceneObject("Close", at: Place.TopLeft(18, 18)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 44) { Key = Key.Escape } },
            },
            new SceneObject("Gate") { gate, new PlayAtStart(opens) },
        });
    }

    static Component Gate(SceneObject places, Label question, Vector2 card, out Action close)
    {
        // Drawn for each opening, as the card's size depends on how the screen is held.
        Dictionary<string, Picture> atlas = furs.ToDictionary(fur => fur.Key, fur => Card(fur.Value, card));
        if (Archived.ParentalController.IsAwaited)
        {
            // Lowered at once, so that one call of the older Show counts for one opening only.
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

    /// <summary>
    /// The item is given the very image that hangs on its object, so it works on the picture that
    /// is seen and tapped.
    /// </summary>
    static SceneObject Item(Func<Image, ParentalItem> make)
    {
        var image = new Image { Touchable = true };
        return new SceneObject("Sheep") { image, make(image), new PopIn(seconds: 0.25f) };
    }

    /// <summary>
    /// Row by row from the left, each row centred by its own count: with 5 cards the first stands
    /// at -2 * 196 = -392, with 4 at -1.5 * 196 = -294. Both layouts give nine places, one for each
    /// fur; a longer board would run past the last child.
    /// </summary>
    static IEnumerable<SceneObject> Places(int[] rows, Vector2 card) =>
        from row in Enumerable.Range(0, rows.Length)
        from column in Enumerable.Range(0, rows[row])
        select new SceneObject("Place", at: ((column - (rows[row] - 1) / 2f) * (card.X + Gap), -row * (card.Y + Gap)));

    static Picture Card(SKColor fur, Vector2 size) =>
        Cards.Face((Animals.Sheep with { Fur = fur }).Standing, colour: Mix(Sky, Milk, 0.35f), width: size.X, height: size.Y);
}
