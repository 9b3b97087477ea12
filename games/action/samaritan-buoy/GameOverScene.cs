/*
 * Shows the stormy land behind an end panel that names time as the reason and leads to Level1 or
 * the menu.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>The clock has run out.</summary>
static class GameOverScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(River.Land.In(Daylight.Storm)),
        new Canvas { new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Level1"), leave: () => Scenes.Load("Menu"), why: Why.Time) { Active = true } });
}
