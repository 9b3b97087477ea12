/*
 * Builds the closing night picture from the bouquets that were given; WithTitle adds music and the
 * way to the party.
 */
namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Night: in three lit windows stand the three bouquets, and the last flower goes onto Kiro's own cap.</summary>
static class LastPicture
{
    const float Apart = 300;

    public static void Build(Scene scene)
    {
        // Without a game controller nothing has been given, and the windows are filled as below.
        IReadOnlyList<string> given = PTB_GameController.Found?.Given ?? [];
        // The windows are at -300, 0 and 300. One without a given bouquet shows the code of the
        // same index with a card from "dcb", so no window stays empty when a passenger was passed
        // over.
        scene.Add(
            new Prop(Street.Night),
            new Prop(Pictures.House, at: (0, 0)),
            new SceneObject("Windows")
            {
                Enumerable.Range(0, PTB_GameController.Buses).Select(i =>
                    new Bouquet(i < given.Count ? given[i] : PTB_FlowerSorter.Codes[i] + "dcb"[i], at: ((i - 1) * Apart, 44), scale: 0.52f)),
            },
            new Prop(Street.Lamp, at: (-540, -200)), new Prop(Street.Lamp, at: (540, -200)),
            new Person(Cast.Kiro, at: (-150, -326), scale: 1.5f, Gesture.Cheer)
            {
                new SceneObject("Last flower", at: (20, 172), scale: 0.62f) { new PopIn(1.2f), new Prop(Pictures.Flowers['m']) },
            },
            Street.Bucket('t', -420, y: -310), Street.Bucket('o', 330, y: -316));
    }

    /// <summary>Seen first; then the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas { new PartyAfter(seconds: 3, byItself: false, words: Texts.Get("victory")) { Returns = "ParabolaTalentosKiroMain" } });
    }
}
