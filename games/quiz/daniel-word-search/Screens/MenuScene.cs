/*
 * Builds the menu: a small wall in which Daniel's name already gleams, and a start button that
 * leads to "Gameplay". BeginAt(1) runs with each build, before that button can be used.
 */
namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>Daniel prays in the moonlight, and the largest lion looks at him. His name stands in the wall.</summary>
static class MenuScene
{
    /// <summary>
    /// First and Last are places in this string: 1 to 6 spell DANIEL. Change them together.
    /// </summary>
    const string Wall = "KDANIELPVTBMHGZC";

    const int Columns = 8, First = 1, Last = 6;

    public static void Build(Scene scene)
    {
        DCL_GameManager.BeginAt(1);
        var menu = new PanelMenu { music = GameScene.Music };
        var letters = new SceneObject("Letters", at: (-104, -56));
        foreach (var (i, sign) in Wall.Index())
        {
            // Rows run downwards: i = 9 is column 1, row 1, so (88, -92).
            var letter = new Letter(sign, new(i % Columns * 88, i / Columns * -92), 0.88f);
            if (i is >= First and <= Last) letter.Find();
            letters.Add(letter);
        }
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Pictures.Wall),
            new Prop(Pictures.Floor, at: Place.Bottom(0)),
            letters,
            new Prop(Pictures.Moonbeam, at: (-390, 0)),
            new Person(Cast.Daniel, at: (-400, -310), scale: 1.9f, Gesture.Pray),
            new SceneObject("Lion", at: (300, -350)) { new AnimalView(Pictures.Largest with { Does = Doing.Lie }) { FacesLeft = true } },
            new StartMenu(() => menu.GoToScene("Gameplay"), WayOut.ToShelf));
    }
}
