/*
 * Keeps one music clip, built once and shared by its users.
 */
namespace Kelmo.Games.OBomPastor2;

static class Songs
{
    public static readonly AudioClip Dawn = Sounds.Music("quiz-show", new Dress(Pace: 0.9, Lead: "ney"));
}
