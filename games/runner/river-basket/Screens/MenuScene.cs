/*
 * Lays out the menu picture, gives the game manager the music for menu and victory, and sets a
 * frog on an endless round between lily pad and basket. FrogVisits starts that round in its first
 * frame and finds the basket by its name, so the prop must keep the name "Basket".
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The basket lies among the reeds; now and then a frog hops in, and the baby laughs.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: -2, Lead: "harp")), victory = Sounds.Music("praise");

    public static void Build(Scene scene)
    {
        // Made first because StartMenu takes two of its methods; it is then added beneath that
        // same StartMenu.
        var menu = new NM2_Menu();
        scene.Add(
            new SceneObject("Manager") { new NM2_GameManager { menuTheme = music, victoryTheme = victory } },
            new Prop(Pictures.Water),
            new Prop(Pictures.Ripples),
            new Prop(Pictures.Banks),
            new Prop(Pictures.Duck, at: (-330, -60), scale: 1.5f) { new Sway(3) },
            new Prop(Pictures.Lotus, at: (330, -230), scale: 1.6f) { new Sway(4) },
            new Prop(Pictures.Basket, at: (0, -200), scale: 3.2f, name: "Basket") { new Sway(4, 2.4f) },
            new Prop(Pictures.LilyPad, at: FrogVisits.Home, scale: 1.6f),
            new SceneObject("Frog", at: FrogVisits.Home, scale: 1.1f) { Animals.Frog.View(), new FrogVisits() },
            new Foreground(Front.Reeds, Corner.Left, size: 0.8f),
            new Foreground(Front.Reeds, Corner.Right, size: 0.65f),
            new StartMenu(menu.GoGame, menu.QuitGame) { menu });
    }

    sealed class FrogVisits : Component
    {
        /// <summary>
        /// Shared with the lily pad, so that the frog rests on it.
        /// </summary>
        public static readonly Vector2 Home = new(330, -40);
        static readonly Vector2 inBasket = new(80, -165);

        protected override void OnFirstFrame() => Run(Visit());

        /// <summary>
        /// Each step waits for the one before: the baby laughs only once the frog has landed, and
        /// goes on until it is back home.
        /// </summary>
        IEnumerator<Wait> Visit()
        {
            Image basket = Scenes.Find("Basket")!.Get<Image>();
            while (true)
            {
                yield return Wait.Seconds(2.5f);
                yield return Object.JumpTo(inBasket, 130, 0.6f);
                basket.Picture = Pictures.LaughingBasket;
                yield return Wait.Seconds(3);
                yield return Object.JumpTo(Home, 130, 0.6f);
                basket.Picture = Pictures.Basket;
            }
        }
    }
}
