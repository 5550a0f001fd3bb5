using Engine.Baking;

namespace Engine.Tests.Drawings;

public class DyeTests
{
    [Fact]
    public void It_gives_a_drawing_other_colours_and_its_own_name()
    {
        var dye = new Dye("hat-red.dye", "props/hat\n#00ff00 #0000FF > #FF0000 #AA0000\n");

        Assert.Equal("<svg id=\"hat-red-brim\" fill=\"#FF0000\" stroke=\"#AA0000\"", dye.Apply("<svg id=\"hat-brim\" fill=\"#00FF00\" stroke=\"#0000FF\"", "props/hat-red"));
    }

    [Fact]
    public void A_still_one_has_no_parts_of_its_own()
    {
        var dye = new Dye("hat-still.dye", "props/hat\nstill\n");

        Assert.Equal("<svg ><clipPath id=\"hat-still-1\"/><g fill=\"#00FF00\">", dye.Apply("<svg ><clipPath id=\"hat-1\"/><g id=\"hat-brim\" fill=\"#00FF00\">", "props/hat-still"));
    }

    [Theory]
    [InlineData("#00FF00 #0000FF")]
    [InlineData("#00FF00 #0000FF > #FF0000")]
    [InlineData("#0F0 > #FF0000")]
    [InlineData("#00FF00 #00FF00 > #FF0000 #AA0000")]
    public void A_line_that_would_leave_colours_as_they_are_is_refused(string line)
    {
        var error = Assert.Throws<FormatException>(() => new Dye("hat-red.dye", $"props/hat\n{line}"));

        Assert.Contains("hat-red.dye", error.Message);
        Assert.Contains(line, error.Message);
    }
}
