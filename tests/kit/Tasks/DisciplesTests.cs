namespace Kelmo.Tests.Kit;

public sealed class DisciplesTests
{
    /// <summary>A name is spelled with single letters and fits on the screen; who tells of himself doesn't give it away.</summary>
    [Fact]
    public void Twelve_friends_have_names_to_spell_and_tips_that_keep_them_secret()
    {
        Assert.Equal(12, Disciples.All.Count);
        foreach (GamePieceTip friend in Disciples.All)
            foreach (Func<Term, string> language in Term.Languages)
            {
                string name = language(friend.Name);
                Assert.True(name.Length <= 11 && name.All(char.IsLetter), name);
                Assert.Contains(name, language(friend.Hello), StringComparison.Ordinal);
                Assert.DoesNotContain(name, language(friend.Tip), StringComparison.Ordinal);
            }
    }
}
